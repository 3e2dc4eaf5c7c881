/*
 * Lets the traveller add, remove and reorder the widgets of the dashboard. The store's names are
 * the truth, while the lists are drawn from `shownNames`, which lags behind for a moment after a
 * widget is added or removed. Pressing a row toggles its widget in the store, and dragging
 * replaces the stored list with the new order.
 */
import { StyleSheet } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { useDebounced } from '@/design-system/hooks/useDebounced';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuDragButton } from '@/design-system/menu/MenuDragButton';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import type { WidgetName } from '../public/widgetNames';
import { widgetsStore } from '../public/widgetsStore';
import type { WidgetDefinition } from '../widgets/allWidgets';
import { getActiveWidgets, getInactiveWidgets } from '../widgets/allWidgets';
import { ToggleFlatList } from './ToggleFlatList';

export function MyWidgetsScreen() {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(widgetsStore);
  const names = useAppSelector(selectors.getActiveWidgetNames);
  const shownNames = useShownNames(names);
  const texts = i18n.menu.myWidgets;

  // Serves both lists, as one toggle removes a used widget and adds an unused one.
  const rowOf = ({ name, icon }: WidgetDefinition) => ({
    label: i18n.planner.widgets[name].title,
    iconLeft: icon,
    onPress() {
      // The two lists differ about a widget just after it was pressed. A second tap within that
      // time is ignored, or it would undo the first. Take route and ferry with route pressed: the
      // store has ferry, the screen still both, so route is blocked while ferry can be pressed.
      if (names.includes(name) === shownNames.includes(name)) dispatch(actions.toggleWidget(name));
    },
  });

  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      <MenuPageHeading text={texts.title} style={menuStyles.pageHeadingWithDescription} />
      <Text style={menuStyles.description}>{texts.description}</Text>
      <ToggleFlatList
        enabledItems={getActiveWidgets(shownNames)}
        disabledItems={getInactiveWidgets(shownNames)}
        keyExtractor={({ name }) => name}
        renderUsedItem={(widget) => (
          <MenuDragButton
            {...rowOf(widget)}
            iconRight={Icons.minus}
            dragAccessibilityLabel={i18n.planner.widgets.drag}
            testID={`used-widget-${widget.name}`}
          />
        )}
        renderUnusedItem={(widget) => (
          <MenuButton
            {...rowOf(widget)}
            overrideIconRight={Icons.plus}
            iconRightScale={0.6}
            testID={`unused-widget-${widget.name}`}
          />
        )}
        onChange={(widgets) => dispatch(actions.overrideWidgets(widgets.map(({ name }) => name)))}
        placeholder={texts.noWidgets}
        addTitle={texts.addWidget}
        addPlaceholder={texts.noWidgetsToAdd}
      />
    </ScrollViewScreen>
  );
}

/** A row that was pressed stays for a moment: the second tap of a double one would else meet the row that follows. */
function useShownNames(names: WidgetName[]): WidgetName[] {
  const earlier = useDebounced(names, doubleTapMillis);
  // Names are unique in the list, so an equal length and the same members mean that at most the
  // order differs.
  const isOnlyReordered = names.length === earlier.length && names.every((name) => earlier.includes(name));
  // A new order is shown at once; with the earlier list a dragged row would jump back until the
  // delay is over.
  return isOnlyReordered ? names : earlier;
}

/**
 * Also the time that a pressed row stays in its old list. A longer delay makes the screen feel
 * slow, a shorter one lets slow double taps through.
 */
const doubleTapMillis = 300;

const styles = StyleSheet.create({
  page: { paddingTop: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
});
