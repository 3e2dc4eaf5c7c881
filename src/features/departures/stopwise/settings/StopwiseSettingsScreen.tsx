/*
 * Puts the settings on a page of the menu: a heading, the switch for the feature, a link to the
 * explanation of the scores and, while the switch is on, the questions. The switch keeps no state;
 * its change goes to the store and comes back through the hook as isEnabled.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { SwitchRow } from '@/design-system/form/SwitchRow';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v1/i18n';
import { AccessibilityInfoType } from '../../public/stopwise/AccessibilityInfoType';
import { useIsStopwiseEnabled } from '../../public/stopwise/profile/stopwiseSettings';
import { stopwiseStore } from '../../public/stopwise/profile/stopwiseStore';
import { AccessibilityScoreInfoPressable } from '../../public/stopwise/views/AccessibilityScoreInfoPressable';
import { SettingsView } from './SettingsView';

/**
 * Switching off removes SettingsView from the tree instead of hiding it. Its cleanup then runs, so
 * a valid width that was typed just before still reaches the store.
 */
export function StopwiseSettingsScreen() {
  const { setIsEnabled } = useService(stopwiseStore).actions;
  const isEnabled = useIsStopwiseEnabled();
  const dispatch = useAppDispatch();
  const navigator = useAppNavigator();
  const texts = i18n.screens.stopwiseSettings;
  // The link to the explanation stands outside the condition, so that it can be opened before the
  // feature is switched on.
  return (
    <ScrollViewScreen>
      <MenuPageHeading text={texts.title} />
      <View style={styles.content}>
        <Text testID="accessibility-switch-text">{texts.disabledDescription}</Text>
        <SwitchRow
          label={texts.accessibilitySwitch}
          value={isEnabled}
          onValueChange={(value) => void dispatch(setIsEnabled(value))}
          testID="switch"
        />
        <AccessibilityScoreInfoPressable
          onPress={() => navigator.showAccessibilityInfo(AccessibilityInfoType.rating)}
          style={styles.scoreInfo}
        />
        {isEnabled && <SettingsView />}
      </View>
    </ScrollViewScreen>
  );
}

/**
 * Children of a column are stretched to its full width by default; alignSelf keeps the link as
 * wide as its content, at the far end.
 */
const styles = StyleSheet.create({
  content: {
    gap: styleConsts.spacing16,
    paddingHorizontal: styleConsts.spacing16,
    paddingBottom: styleConsts.screenBottomPadding,
  },
  scoreInfo: { alignSelf: 'flex-end' },
});
