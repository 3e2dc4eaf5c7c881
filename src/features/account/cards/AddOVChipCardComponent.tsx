/*
 * Shows the button for adding a card, inside a notice when there are no cards yet, and opens the
 * modal on a press.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { TextButton, type TextButtonProps } from '@/design-system/buttons/TextButton';
import { i18n } from '@/localisation/v1/i18n';
import { NoticeCard } from '../views/NoticeCard';
import { AddOVChipCardModal } from './AddOVChipCardModal';

interface Props {
  hasNoOVChipCards: boolean;
  /** The modal has closed, with or without a new card. */
  closeModal: () => void;
}

export function AddOVChipCardComponent({ hasNoOVChipCards, closeModal }: Props) {
  // The modal is mounted just while this is true, so it opens with empty fields each time.
  const [isOpen, setIsOpen] = useState(false);
  const open = () => setIsOpen(true);

  // Cancelling and a successful link both end here, so the parent hears of either and can load its
  // list again.
  function close() {
    setIsOpen(false);
    closeModal();
  }

  return (
    <View testID="AddOVChipCardComponent">
      {hasNoOVChipCards ? (
        <NoticeCard text={i18n.screens.mijnVeluno.OV.chipCards.noOVCardAdded}>
          <AddCardButton variant="primary" onPress={open} />
        </NoticeCard>
      ) : (
        <AddCardButton variant="secondary" onPress={open} />
      )}
      {isOpen && <AddOVChipCardModal cancel={close} />}
    </View>
  );
}

function AddCardButton(props: Pick<TextButtonProps, 'variant' | 'onPress'>) {
  return <TextButton {...props} text={i18n.screens.mijnVeluno.OV.chipCards.addCard} testID="add-ov-chip-card" />;
}
