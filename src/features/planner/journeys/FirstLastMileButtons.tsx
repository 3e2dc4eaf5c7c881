import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { settingsStore } from '@/app/settings/settingsStore';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { Button } from '@/design-system/buttons/Button';
import { Colors } from '@/design-system/colors/Colors';
import { TransportTypeIcon } from '@/design-system/icons/TransportTypeIcon';
import { flexStyles } from '@/design-system/style/flexStyles';
import { iconSizeStyles } from '@/design-system/style/iconSizeStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import type { FirstLastMilePick, Mile } from '@/features/shared-mobility/public/firstLastMilePick';
import { i18n } from '@/localisation/v2/i18n';
import { usePlanner } from '../public/planning/PlannerContext';

const miles: Mile[] = ['firstMile', 'lastMile'];

/** How the journey begins and ends; there is nothing to choose until it has an origin. */
export function FirstLastMileButtons() {
  const { locationFrom, journeyOptions } = usePlanner();
  const { firstLastMilePicker } = useAppNavigator();
  const save = useSaveMiles();
  if (!locationFrom) return null;

  const { firstMile, lastMile, firstMileMaasLocationId } = journeyOptions;
  const pick = (startingTab: Mile) =>
    firstLastMilePicker
      .pickFirstLastMiles({ startingTab, locationFrom, firstMile, lastMile, firstMileMaasLocationId })
      .then(save, () => {});

  return (
    <View style={styles.row}>
      {miles.map((mile) => (
        <Button
          key={mile}
          variant="secondary"
          size="small"
          onPress={() => pick(mile)}
          accessibilityLabel={i18n.planner.firstLastMile[mile].ally}
          style={styles.button}
          testID={`${mile}-button`}
        >
          <Text variant="callToActionSmall" color={Colors.white} style={flexStyles.shrink1}>
            {i18n.planner.firstLastMile[mile].text}
          </Text>
          <TransportTypeIcon transportType={journeyOptions[mile]} fill={Colors.white} style={iconSizeStyles.large} />
        </Button>
      ))}
    </View>
  );
}

function useSaveMiles() {
  const { journeyOptions, setJourneyOptions } = usePlanner();
  const { setAllSettings } = useService(settingsStore).actions;
  const dispatch = useAppDispatch();
  return ({ firstMile, lastMile, firstMileMaasLocationId, setAsDefault }: FirstLastMilePick) => {
    setJourneyOptions({ ...journeyOptions, firstMile, lastMile, firstMileMaasLocationId });
    if (setAsDefault) dispatch(setAllSettings({ settings: { firstMile, lastMile } }));
  };
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing16,
    paddingBottom: styleConsts.spacing12,
    backgroundColor: Colors.deepOcean,
  },
  button: { flex: 1, gap: styleConsts.spacing8, paddingVertical: styleConsts.spacing8 },
});
