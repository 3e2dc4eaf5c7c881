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
import { FieldEntry } from '../views/FieldEntry';
import { PageIntroduction } from '../views/PageIntroduction';

/** The one OV-chipkaart whose balance the app shows. It needs no account. */
export function OVChipCardSettingsScreen() {
  const { savedNumber, save, isBusy } = useSavedCardNumber();
  const [entry, setEntry] = useState<{ validNumber?: string; text?: string }>({ validNumber: savedNumber });
  const [status, setStatus] = useState<string>();
  const texts = i18n.menu.ovChipCardSettings;

  const isRemoving = Boolean(savedNumber) && entry.text === '';
  const canSave = entry.validNumber !== undefined && entry.validNumber !== savedNumber;

  async function confirm() {
    await save(entry.validNumber);
    const result = entry.validNumber ? texts.cardNumberSaved : texts.cardNumberRemoved;
    setStatus(result);
    announce(result);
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
                setEntry({ validNumber, text });
                setStatus(undefined);
              }}
              onFocus={() => setStatus(undefined)}
              onSubmit={() => canSave && confirm()}
            />
          </FieldEntry>
          {status && <Text variant="label">{status}</Text>}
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

  async function save(value: string | undefined) {
    setIsBusy(true);
    dispatch(actions.setSetting({ setting: 'OVChipcardNumber', value }));
    await persistor.flush('settings').catch((error) => Log.error(error, 'Could not store the OV-chipkaart number'));
    setIsBusy(false);
  }
  return { savedNumber: useAppSelector(selectors.getOVChipcardNumber), save, isBusy };
}
