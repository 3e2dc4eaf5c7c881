import { useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useState } from 'react';
import { useService } from '@/app/registry/useService';
import { settingsStore } from '@/app/settings/settingsStore';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { TextButton } from '@/design-system/buttons/TextButton';
import { i18n } from '@/localisation/v2/i18n';
import { OptionsPage } from '../public/options/OptionsPage';
import { type FormOptions, TravelOptionsView } from '../public/options/TravelOptionsView';
import type { JourneyOptions } from '../public/planning/JourneyOptions';
import { usePlanner } from '../public/planning/PlannerContext';
import { DoneButton } from './DoneButton';

const onFoot = { firstMile: 'Walk', lastMile: 'Walk', firstMileMaasLocationId: undefined } as const;

/** Edits a copy of the planning's options; going back drops it. */
export function TravelOptionsModal() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { setAllSettings } = useService(settingsStore).actions;
  const { journeyOptions, setJourneyOptions } = usePlanner();
  const [options, setOptions] = useState(() => toFormOptions(journeyOptions));
  const [via, setVia] = useState(journeyOptions.via);

  // The header is set anew for each new `apply`.
  const apply = useCallback(() => {
    setJourneyOptions({ ...journeyOptions, ...options, via });
    navigation.goBack();
  }, [journeyOptions, options, via, setJourneyOptions, navigation]);

  const saveAsDefault = () => {
    dispatch(setAllSettings({ settings: { ...options, ...onFoot } }));
    apply();
  };

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <DoneButton onPress={apply} /> });
  }, [navigation, apply]);

  return (
    <OptionsPage>
      <TravelOptionsView
        options={options}
        onChange={(change) => setOptions((before) => ({ ...before, ...change }))}
        via={via}
        setVia={setVia}
      />
      <TextButton
        testID="save-as-standard"
        variant="primary"
        text={i18n.planner.options.saveAsStandard}
        onPress={saveAsDefault}
      />
    </OptionsPage>
  );
}

function toFormOptions({ via, firstMile, lastMile, firstMileMaasLocationId, ...options }: JourneyOptions): FormOptions {
  return options;
}
