/*
 * Draws the chosen widgets from the store under each other, followed by a button to the widget
 * settings. `getActiveWidgets` turns the stored names into definitions that hold the component to
 * draw.
 */
import { StyleSheet, View } from 'react-native';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { TextButton } from '@/design-system/buttons/TextButton';
import { styleConsts } from '@/design-system/style/styleConsts';
import { i18n } from '@/localisation/v2/i18n';
import { widgetsStore } from '../public/widgetsStore';
import { getActiveWidgets } from './allWidgets';

export function DashboardWidgets() {
  const { menu } = useAppNavigator();
  const names = useAppSelector(useService(widgetsStore).selectors.getActiveWidgetNames);
  const { edit, add } = i18n.planner.widgets.button;
  // `widget` is renamed to `Widget` because JSX takes a lower-case tag for a built-in element. The
  // button says "edit" once a name is stored and "add" before that.
  return (
    <View style={styles.widgets}>
      {getActiveWidgets(names).map(({ name, widget: Widget }) => (
        <View key={name} testID={name}>
          <Widget />
        </View>
      ))}
      <TextButton
        variant="outline"
        text={names.length > 0 ? edit : add}
        onPress={() => menu.navigateToWidgets()}
        testID="navigate-to-widgets"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  widgets: { gap: styleConsts.spacing24, marginTop: styleConsts.spacing8 },
});
