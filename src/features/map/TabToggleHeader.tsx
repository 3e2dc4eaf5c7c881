import { StyleSheet } from 'react-native';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { SafeInsetTop } from '@/design-system/screens/SafeInsetTop';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';

export type TopTab = 'map' | 'swipe-planner';

export function TabToggleHeader(props: { selected: TopTab; onTabPress(tab: TopTab): void }) {
  const { nearby, highlights } = i18n.map.topTabs;
  return (
    <BrandGradientView style={styles.header} testID="tab-toggle-header">
      <SafeInsetTop />
      <TabSelector<TopTab>
        {...props}
        tabs={[
          { id: 'map', label: nearby },
          { id: 'swipe-planner', label: highlights },
        ]}
      />
    </BrandGradientView>
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: styleConsts.spacing8 },
});
