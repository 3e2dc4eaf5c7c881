/*
 * Lets a traveller type an action code and has it put into the cart. `confirm` calls the
 * `addActionCode` service, which gives a discount, the word 'cartIsFull' or an exception; the last
 * two become a `Failure` shown under the field. A discount waits in a ref while the dialog closes,
 * and goes to `onSelect` once the modal reports that it has hidden.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { isRefusal } from '@/app/gateway/isRefusal';
import { useService } from '@/app/registry/useService';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { Colors } from '@/design-system/colors/Colors';
import { FormError } from '@/design-system/form/FormError';
import { TextInput, type TextInputHandle } from '@/design-system/form/TextInput';
import { Modal } from '@/design-system/modals/Modal';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { ActionCodeDiscount } from '@/features/tickets/public/amyyon/AmyyonService';
import { i18n } from '@/localisation/v2/i18n';
import { explainError } from '../public/ticketing/describeError';
import { addActionCode } from './addActionCode';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  /** Once the dialog has gone, after a code was accepted. */
  onSelect?: (discount: ActionCodeDiscount) => void;
}

interface Failure {
  text: string;
  /** The back office has turned this code down, so sending it again is of no use. */
  isRefusal: boolean;
}

export function ActionCodeModal({ isVisible, onClose, onSelect }: Props) {
  const add = useService(addActionCode);
  const [code, setCode] = useState('');
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<Failure>();
  const field = useRef<TextInputHandle>(null);
  // A ref, because the hide callback reads it and no drawing depends on it.
  const accepted = useRef<ActionCodeDiscount>(undefined);
  const { header, buttonConfirm } = i18n.shop.actionCode;
  const canConfirm = code !== '' && !isLoading && !failure?.isRefusal;

  // A code that was accepted after the dialog had gone is in the cart, and says nothing about the next visit.
  useEffect(() => {
    // Cleared on opening, not on closing, because `reportAccepted` still needs the value after
    // `isVisible` has become false.
    if (isVisible) accepted.current = undefined;
  }, [isVisible]);

  async function confirm() {
    // The keyboard's done key also calls this function, and the button's disabled state does not
    // stop that route.
    if (!canConfirm) return;
    setIsLoading(true);
    setFailure(undefined);
    try {
      const result = await add(code);
      // A full cart says nothing against the code, so it does not count as a refusal and the same
      // code may be sent again once there is room.
      if (result === 'cartIsFull') setFailure({ text: i18n.shop.shoppingCart.ticketLimitReached, isRefusal: false });
      else accept(result);
    } catch (error) {
      setFailure({ text: explainError(error), isRefusal: isRefusal(error) });
      // The button that was pressed now waits for another code.
      field.current?.focus();
    }
    // Reached after success and failure alike, since the catch does not rethrow. Without it a
    // dialog that stays mounted would still be loading on its next visit.
    setIsLoading(false);
  }

  function accept(discount: ActionCodeDiscount) {
    setCode('');
    accepted.current = discount;
    onClose();
  }

  // Also runs after a close by the backdrop, when the ref is normally empty and nothing is
  // reported. Emptying it afterwards keeps one discount from being reported twice.
  function reportAccepted() {
    if (accepted.current) onSelect?.(accepted.current);
    accepted.current = undefined;
  }

  return (
    <Modal
      isVisible={isVisible}
      backdropColor={Colors.deepOcean}
      onBackdropPress={onClose}
      onModalHide={reportAccepted}
      accessibilityLabel={header}
    >
      <Card padding={styleConsts.spacing16} style={styles.card}>
        <Text variant="heading4" align="center" accessibilityRole="header">
          {header}
        </Text>
        <TextInput
          ref={field}
          containerStyle={failure && styles.refused}
          textInputProps={{
            value: code,
            onChangeText: (text) => {
              setFailure(undefined);
              setCode(text);
            },
            onSubmitEditing: confirm,
            accessibilityLabel: header,
            autoFocus: true,
            autoCapitalize: 'none',
            autoCorrect: false,
            returnKeyType: 'done',
          }}
        />
        {failure && <FormError>{failure.text}</FormError>}
        <TextButton
          variant="secondary"
          text={buttonConfirm}
          isLoading={isLoading}
          disabled={!canConfirm}
          onPress={confirm}
        />
      </Card>
    </Modal>
  );
}

const styles = StyleSheet.create({
  card: { gap: styleConsts.spacing12 },
  refused: { borderColor: Colors.warningRed },
});
