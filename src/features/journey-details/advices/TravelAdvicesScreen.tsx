import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useTimedSelector } from '@/app/store/useTimedSelector';
import { TabSelector } from '@/design-system/buttons/TabSelector';
import { useCurrentTime } from '@/design-system/hooks/useCurrentTime';
import { Icons } from '@/design-system/icons/Icons';
import { BrandGradientView } from '@/design-system/screens/BrandGradientView';
import { Screen } from '@/design-system/screens/Screen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { HeaderButton } from '../HeaderButton';
import type { TravelAdvicesTab } from '../public/advices/TravelAdvice';
import { travelAdvicesStore } from '../public/advices/travelAdvicesStore';
import { TravelAdvicesView } from './TravelAdvicesView';

export function TravelAdvicesScreen() {
  const navigation = useNavigation();
  const { selectors } = useService(travelAdvicesStore);
  const [tab, setTab] = useState<TravelAdvicesTab>('future');
  const [showDeletionMenu, setShowDeletionMenu] = useState(false);
  const now = useCurrentTime({ minutes: 1 });
  const travelAdvices = useTimedSelector(selectors.getTravelAdvices(tab, now));
  const hasAdvices = travelAdvices.length > 0;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderButton
          icon={Icons.trashcan}
          onPress={() => hasAdvices && setShowDeletionMenu(true)}
          accessibilityLabel={i18n.menu.travelAdvices.openRemoveMenu.accessibilityLabel}
          testID="delete-button"
        />
      ),
    });
  }, [navigation, hasAdvices]);

  const { planned, past } = i18n.menu.travelAdvices;
  return (
    <Screen>
      <BrandGradientView style={styles.tabs}>
        <TabSelector<TravelAdvicesTab>
          tabs={[
            { id: 'future', label: planned.title },
            { id: 'past', label: past.title },
          ]}
          selected={tab}
          onTabPress={setTab}
        />
      </BrandGradientView>
      <ScrollView contentContainerStyle={styles.list}>
        <TravelAdvicesView
          travelAdvices={travelAdvices}
          now={now}
          showDeletionMenu={showDeletionMenu}
          setShowDeletionMenu={setShowDeletionMenu}
        />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  tabs: { paddingVertical: styleConsts.spacing12 },
  list: { gap: styleConsts.spacing12, padding: styleConsts.spacing16, paddingBottom: styleConsts.screenBottomPadding },
});
