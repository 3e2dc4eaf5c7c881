/*
 * Asks for a name and a card number and links that card to the account. The add button and the
 * submit key of the number field both lead to link, which closes the modal on success and shows an
 * alert on failure.
 */
import { useRef, useState } from 'react';
import { useService } from '@/app/registry/useService';
import { TextButton } from '@/design-system/buttons/TextButton';
import { TextInput, type TextInputHandle } from '@/design-system/form/TextInput';
import { ModalHeader } from '@/design-system/modals/ModalHeader';
import { NativeModal } from '@/design-system/modals/NativeModal';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { i18n } from '@/localisation/v1/i18n';
import { showAlert } from '@/platform/alert/showAlert';
import { OVChipCardInputField } from '../public/chip-card/OVChipCardInputField';
import { MijnVelunoError } from '../public/client/MijnVelunoError';
import { MijnVelunoService } from '../public/MijnVelunoService';
import { accountStyles } from '../views/accountStyles';
import { FieldEntry } from '../views/FieldEntry';

export function AddOVChipCardModal({ cancel }: { cancel: () => void }) {
  const service = useService(MijnVelunoService);
  const numberField = useRef<TextInputHandle>(null);
  const [name, setName] = useState('');
  // Stays undefined until the field hands over a valid number, which keeps the add button
  // disabled.
  const [number, setNumber] = useState<string>();
  const [isLinking, setIsLinking] = useState(false);
  const texts = i18n.screens.mijnVeluno.OV.chipCards;

  async function link() {
    // The submit key gets here without passing the button, so the conditions that disable the
    // button are checked again, along with a link that is still under way.
    if (!name || !number || isLinking) return;
    setIsLinking(true);
    try {
      await service.linkOVChipCard(number, name);
      // The linking flag is left on after a success, because closing takes the modal and its state
      // away.
      cancel();
    } catch (error) {
      // Makes the button usable again. The name and number are untouched, so the customer can
      // correct them and retry.
      setIsLinking(false);
      showAlert(describeFailure(error), undefined, [{ text: i18n.generic.okBtn }]);
    }
  }

  return (
    <NativeModal
      visible
      presentationStyle="pageSheet"
      animationType="slide"
      onRequestClose={cancel}
      accessibilityLabel={texts.addCard}
      testID="AddOVChipCardModal"
    >
      <ModalHeader title={texts.addCard} goBack={cancel} />
      <ScrollViewScreen contentContainerStyle={accountStyles.page}>
        <FieldEntry label={texts.cardName}>
          <TextInput
            textInputProps={{
              value: name,
              onChangeText: setName,
              accessibilityLabel: texts.cardName,
              maxLength: 40,
              autoComplete: 'name',
              textContentType: 'name',
              returnKeyType: 'next',
              submitBehavior: 'submit',
              // The submit behaviour above keeps this field from losing focus by itself, so the
              // keyboard stays up while focus moves to the number.
              onSubmitEditing: () => numberField.current?.focus(),
              testID: 'card-name-input',
            }}
          />
        </FieldEntry>
        <FieldEntry label={texts.cardNumber}>
          <OVChipCardInputField ref={numberField} onChange={(validNumber) => setNumber(validNumber)} onSubmit={link} />
        </FieldEntry>
        <TextButton
          variant="primary"
          text={i18n.generic.addBtn}
          disabled={!name || !number}
          isLoading={isLinking}
          onPress={link}
          testID="add-card"
        />
      </ScrollViewScreen>
    </NativeModal>
  );
}

/**
 * Errors are matched by identity with the shared values of MijnVelunoError. A failure of another
 * kind, or a new error with the same message, gets the general text.
 */
function describeFailure(error: unknown): string {
  const texts = i18n.screens.mijnVeluno.OV.chipCards.error;
  if (error === MijnVelunoError.invalidOVChipCard) return texts.invalidOVChipCard;
  return error === MijnVelunoError.alreadyEnteredOVChipCard ? texts.alreadyEnteredOVChipCard : texts.unknown;
}
