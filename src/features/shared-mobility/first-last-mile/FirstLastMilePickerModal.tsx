/*
 * Lets the traveller choose how to get to the first stop and on from the last one, on two tabs.
 * The choices stay in this component until Done hands them to the navigator that is waiting for
 * them; Cancel rejects that wait instead. A shared vehicle for the first mile also needs a pickup
 * location, which a second picker supplies before the choice counts.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RootRoutes } from '@/app/navigation/routes';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import type { TransportType } from '@/app/travel-information/transportType';
import { BottomAttachedView } from '@/design-system/buttons/BottomAttachedView';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { TextButton } from '@/design-system/buttons/TextButton';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { Screen } from '@/design-system/screens/Screen';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { isMaasTransportType } from '@/features/planner/public/transport/transportTypes';
import { i18n } from '@/localisation/v2/i18n';
import type { FirstLastMiles, Mile } from '../public/firstLastMilePick';
import { SaveAsDefaultSection } from './SaveAsDefaultSection';
import { TransportSelectionTabContent } from './TransportSelectionTabContent';
import { useFixedPlace } from './useFixedPlace';

export function FirstLastMilePickerModal({ route }: NativeStackScreenProps<RootRoutes, 'firstLastMilePickerModal'>) {
  // What remains after taking out the tab and the place are the current miles, with which the
  // state below starts.
  const { startingTab, locationFrom, ...currentMiles } = route.params.options;
  const { firstLastMilePicker, maasPickupLocationPicker } = useAppNavigator();
  const origin = useFixedPlace(locationFrom);
  const [tab, setTab] = useState<Mile>(startingTab);
  const [miles, setMiles] = useState<FirstLastMiles>(currentMiles);
  const [saveAsDefault, setSaveAsDefault] = useState(false);
  // Just the first mile decides this: a shared vehicle there rules out saving as default.
  const canBeDefault = !isMaasTransportType(miles.firstMile);

  function chooseFirstMile(transportType: TransportType) {
    // Sets the type and the pickup location together, so going from a shared vehicle to walking
    // also clears the old location. The last mile is read from the state at that moment, because
    // the pickup picker may answer much later.
    const choose = (firstMileMaasLocationId?: string) =>
      setMiles(({ lastMile }) => ({ firstMile: transportType, lastMile, firstMileMaasLocationId }));
    // A type that is not shared needs no pickup location and is chosen at once. For a shared one
    // without a known origin, nothing happens.
    if (!isMaasTransportType(transportType)) choose();
    else if (origin) {
      // The first mile changes only once a location has been picked. If the picker is rejected,
      // the empty handler leaves the earlier choice as it was.
      maasPickupLocationPicker.pickPickupLocation({ transportType, location: origin }).then(
        ({ maasLocationId }) => choose(maasLocationId),
        () => {},
      );
    }
  }

  // Spreading the miles keeps the first mile and its pickup location as they are.
  const chooseLastMile = (lastMile: TransportType) => setMiles({ ...miles, lastMile });
  // The tick itself stays in the state while a shared vehicle is chosen, so it is tested again
  // here. Ticked with 'Walk' and then changed to 'PublicMoped', this gives false; back at 'Walk',
  // the tick counts again.
  const done = () =>
    firstLastMilePicker.resolvePickFirstLastMiles({ ...miles, setAsDefault: saveAsDefault && canBeDefault });

  const { start, end } = i18n.planner.plannerOptions;
  // The tab is the key of the scroll view, so each switch mounts a new one that starts at the top.
  // Vehicle availability is asked for just on the first tab, where a pickup location matters.
  return (
    <Screen>
      <BrandGradientView style={styles.tabs}>
        <TabSelector<Mile>
          tabs={[
            { id: 'firstMile', label: start },
            { id: 'lastMile', label: end },
          ]}
          selected={tab}
          onTabPress={setTab}
        />
      </BrandGradientView>
      <ScrollView key={tab}>
        <TransportSelectionTabContent
          selectedTransportType={miles[tab]}
          showMaasAvailability={tab === 'firstMile'}
          departureCoordinate={origin?.coordinate}
          onPress={tab === 'firstMile' ? chooseFirstMile : chooseLastMile}
          testID={`tab-${tab}`}
        />
      </ScrollView>
      <BottomAttachedView style={styles.panel}>
        <SaveAsDefaultSection
          showCheckBox={canBeDefault}
          saveAsDefault={saveAsDefault}
          onValueChange={setSaveAsDefault}
        />
        <View style={styles.buttons}>
          <TextButton
            variant="outline"
            text={i18n.general.cancel}
            onPress={() => firstLastMilePicker.rejectPickFirstLastMiles()}
            testID="cancel-button"
          />
          <TextButton
            variant="secondary"
            text={i18n.general.done}
            onPress={done}
            style={flexStyles.flex1}
            testID="done-button"
          />
        </View>
      </BottomAttachedView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingVertical: styleConsts.spacing12 },
  panel: {
    gap: styleConsts.spacing8,
    paddingHorizontal: styleConsts.spacing16,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  buttons: { flexDirection: 'row', gap: styleConsts.spacing8 },
});
