import { StyleSheet } from 'react-native';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { Icons } from '@/design-system/icons/Icons';
import { MenuButton } from '@/design-system/menu/MenuButton';
import { MenuDragButton } from '@/design-system/menu/MenuDragButton';
import { MenuPageHeading } from '@/design-system/menu/MenuPageHeading';
import { menuStyles } from '@/design-system/menu/menuStyles';
import { ScrollViewScreen } from '@/design-system/screens/ScrollViewScreen';
import { styleConsts } from '@/design-system/style/styleConsts';
import { Text } from '@/design-system/typography/Text';
import { i18n } from '@/localisation/v2/i18n';
import { widgetsStore } from '../public/widgetsStore';
import type { WidgetDefinition } from '../widgets/allWidgets';
import { getActiveWidgets, getInactiveWidgets } from '../widgets/allWidgets';
import { ToggleFlatList } from './ToggleFlatList';

export function MyWidgetsScreen() {
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(widgetsStore);
  const names = useAppSelector(selectors.getActiveWidgetNames);
  const texts = i18n.menu.myWidgets;

  const rowOf = ({ name, icon }: WidgetDefinition) => ({
    label: i18n.planner.widgets[name].title,
    iconLeft: icon,
    onPress: () => dispatch(actions.toggleWidget(name)),
  });

  return (
    <ScrollViewScreen contentContainerStyle={styles.page}>
      <MenuPageHeading text={texts.title} style={menuStyles.pageHeadingWithDescription} />
      <Text style={menuStyles.description}>{texts.description}</Text>
      <ToggleFlatList
        enabledItems={getActiveWidgets(names)}
        disabledItems={getInactiveWidgets(names)}
        keyExtractor={({ name }) => name}
        renderUsedItem={(widget) => (
          <MenuDragButton
            {...rowOf(widget)}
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

const styles = StyleSheet.create({
  page: { paddingTop: styleConsts.spacing12, paddingBottom: styleConsts.screenBottomPadding },
});
