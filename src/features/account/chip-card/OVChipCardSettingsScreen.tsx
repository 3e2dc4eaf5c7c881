/*
 * Lets the traveller save, replace or remove a card number in the settings. The screen keeps the
 * entry and the outcome, while useSavedCardNumber changes the store, has it written to storage and
 * reports whether that worked. A result is shown and announced after a successful write, and wiped
 * when the field changes or gets focus.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Log } from '@/app/log/Log';
import { useService } from '@/app/registry/useService';
import { settingsStore } from '@/app/settings/settingsStore';
import { Persistor } from '@/app/store/persistence/Persistor';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { TextButton } from '@/design-system/buttons/TextButton';
import { Card } from '@/design-system/cards/Card';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { announce } from '@/platform/announcing/announce';
import { OVChipCardInputField } from '../public/chip-card/OVChipCardInputField';
import { accountStyles } from '../views/accountStyles';
import { ErrorText } from '../views/ErrorText';
import { FieldEntry } from '../views/FieldEntry';
import { PageIntroduction } from '../views/PageIntroduction';

/** The one OV-chipkaart whose balance the app shows. It needs no account. */
export function OVChipCardSettingsScreen() {
  const { savedNumber, save, isBusy } = useSavedCardNumber();
  // Starting from the saved number leaves nothing to save at first. The text is still undefined
  // then, so a screen that has just opened isn't mistaken for one whose field was emptied.
  const [entry, setEntry] = useState<{ validNumber?: string; text?: string }>({ validNumber: savedNumber });
  const [status, setStatus] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const texts = i18n.menu.ovChipCardSettings;

  // The raw text is needed here, since a missing valid number can also mean a half-typed one. With
  // a number saved, '' turns the button into remove, while '35' without a valid number leaves it
  // disabled.
  const isRemoving = Boolean(savedNumber) && entry.text === '';
  const canSave = entry.validNumber !== undefined && entry.validNumber !== savedNumber;

  // Serves saving and removing: without a valid number the setting is cleared. The submit key
  // calls this just when canSave holds, so removing takes a press of the button.
  async function confirm() {
    const isSaved = await save(entry.validNumber);
    setHasFailed(!isSaved);
    if (!isSaved) return;
    const result = entry.validNumber ? texts.cardNumberSaved : texts.cardNumberRemoved;
    setStatus(result);
    announce(result);
  }

  function clearOutcome() {
    setStatus(undefined);
    setHasFailed(false);
  }

  return (
    <ScrollViewScreen contentContainerStyle={accountStyles.headedPage} testID="OVChipCardInputField">
      <PageIntroduction heading={texts.title} description={texts.description} />
      <View style={accountStyles.cards}>
        <Card style={accountStyles.card}>
          <FieldEntry label={texts.chipCardNumber}>
            <OVChipCardInputField
              cardNumber={savedNumber}
              onChange={(validNumber, text) => {
                // An outcome belongs to the entry it was reported for, so it goes as soon as the
                // entry changes.
                setEntry({ validNumber, text });
                clearOutcome();
              }}
              onFocus={clearOutcome}
              onSubmit={() => canSave && confirm()}
            />
          </FieldEntry>
          {status && <Text variant="label">{status}</Text>}
          {hasFailed && <ErrorText>{texts.cardNumberNotSaved}</ErrorText>}
          <TextButton
            variant="primary"
            text={isRemoving ? i18n.general.remove : i18n.general.save}
            disabled={!isRemoving && !canSave}
            isLoading={isBusy}
            onPress={confirm}
            testID={isRemoving ? 'remove-card' : 'add-card'}
          />
        </Card>
      </View>
    </ScrollViewScreen>
  );
}

function useSavedCardNumber() {
  const { actions, selectors } = useService(settingsStore);
  const persistor = useService(Persistor);
  const dispatch = useAppDispatch();
  const [isBusy, setIsBusy] = useState(false);

  const savedNumber = useAppSelector(selectors.getOVChipcardNumber);
  const keep = (value: string | undefined) => dispatch(actions.setSetting({ setting: 'OVChipcardNumber', value }));

  /** Tells whether storage took it. If not, the former number stands, so that the traveller can try again. */
  async function save(value: string | undefined): Promise<boolean> {
    setIsBusy(true);
    // The store has to hold the new value before the flush, which is told what to write by the
    // name of the slice alone.
    keep(value);
    // Both outcomes become a boolean, so a failed write doesn't reject and the busy flag below is
    // still reset.
    const isSaved = await persistor.flush('settings').then(
      () => true,
      (error) => {
        Log.error(error, 'Could not store the OV-chipkaart number');
        // This is the number from the render in which save was called, so it is still the former
        // one although the store has changed since.
        keep(savedNumber);
        return false;
      },
    );
    setIsBusy(false);
    return isSaved;
  }
  return { savedNumber, save, isBusy };
}
