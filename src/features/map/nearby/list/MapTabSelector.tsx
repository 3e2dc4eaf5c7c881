import { StyleSheet, View } from 'react-native';
import { ToggleButton } from '@/design-system/buttons/ToggleButton';
import type { IconComponent } from '@/design-system/icons/IconComponent';
import { Icons } from '@/design-system/icons/Icons';
import { TransportTypeIcons } from '@/design-system/icons/TransportTypeIcons';
import { flexStyles } from '@/design-system/style/flexStyles';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { deviceDimensions } from '@/platform/device/deviceDimensions';
import type { MapTab } from '../state/MapContext';
import { useMapContext } from '../state/MapContext';

const tabs: { tab: MapTab; icon: IconComponent }[] = [
  { tab: 'publicTransport', icon: TransportTypeIcons.Bus },
  { tab: 'maas', icon: TransportTypeIcons.PublicBicycle },
  { tab: 'servicePoints', icon: Icons.info },
];

export function MapTabSelector() {
  const { activeTab, setActiveTab } = useMapContext();
  const { isNarrowDevice } = deviceDimensions();
  return (
    <View style={styles.row}>
      {tabs.map(({ tab, icon }) => (
        <ToggleButton
          key={tab}
          icon={icon}
          text={i18n.map.tabs[tab].title}
          value={tab === activeTab}
          onChange={() => setActiveTab(tab)}
          // On narrow phones a title takes two lines, which have to end above the tab bar.
          size={isNarrowDevice ? 'large' : 'extraLarge'}
          // The longest title is one word, and has a third of the width.
          maxFontSizeMultiplier={isNarrowDevice ? 1.1 : 1.3}
          style={flexStyles.flex1}
          testID={`button-${tab}`}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // At its lowest height the sheet ends in the room below the tabs, not halfway through the filters.
  row: { flexDirection: 'row', alignSelf: 'stretch', padding: styleConsts.spacing4, paddingBottom: 24 },
});
