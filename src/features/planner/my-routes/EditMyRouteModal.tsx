import { type RouteProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { RootRoutes } from '@/app/navigation/routes';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { Colors } from '@/design-system/colors/Colors';
import { Announcement } from '@/design-system/typography/Announcement';
import { i18n } from '@/localisation/v2/i18n';
import { EditorButtons } from '../editors/EditorButtons';
import { EditorScreen } from '../editors/EditorScreen';
import type { MyRoute } from '../public/routes/MyRoute';
import { routesStore } from '../public/routes/routesStore';
import { PickRouteLocationPressable } from './PickRouteLocationPressable';
import { RouteMap } from './RouteMap';

export function EditMyRouteModal({ route }: { route: RouteProp<RootRoutes, 'editMyRouteModal'> }) {
  const { options } = route.params;
  const previous = options.mode === 'edit' ? options.previousRoute : undefined;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { addRoute, updateRoute, removeRoute } = useService(routesStore).actions;
  const [from, setFrom] = useState(previous?.from);
  const [to, setTo] = useState(previous?.to);
  const texts = i18n.modal.editMyRoute;

  const isIdentical = from && to && from.displayName === to.displayName;
  const picked = from && to && !isIdentical ? { from, to } : undefined;

  function save() {
    if (picked) dispatch(previous ? updateRoute({ ...picked, previous }) : addRoute(picked));
    navigation.goBack();
  }

  function remove(stored: MyRoute) {
    dispatch(removeRoute(stored));
    navigation.goBack();
  }

  return (
    <EditorScreen
      title={previous ? texts.editRoute : texts.addRoute}
      panelHeight="50%"
      map={<RouteMap from={from} to={to} />}
    >
      <PickRouteLocationPressable type="from" location={from} onPick={setFrom} />
      <PickRouteLocationPressable type="to" location={to} onPick={setTo} />
      {isIdentical && (
        <Announcement testID="identical-from-to" color={Colors.warningRed}>
          {texts.isIdenticalFromTo}
        </Announcement>
      )}
      <EditorButtons
        subject="route"
        isComplete={Boolean(picked)}
        onSave={save}
        onRemove={previous && (() => remove(previous))}
      />
    </EditorScreen>
  );
}
