import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppDispatch } from '@/app/store/useAppDispatch';
import { useAppSelector } from '@/app/store/useAppSelector';
import { i18n } from '@/localisation/v2/i18n';
import { KeptListScreen } from '../editors/KeptListScreen';
import { routeKey } from '../public/routes/MyRoute';
import { routesStore } from '../public/routes/routesStore';
import { RouteMenuItem } from './RouteMenuItem';

export function MyRoutesScreen() {
  const navigator = useAppNavigator();
  const dispatch = useAppDispatch();
  const { actions, selectors } = useService(routesStore);
  const routes = useAppSelector(selectors.getRoutes);
  const texts = i18n.menu.myRoutes;

  return (
    <KeptListScreen
      testID="routes"
      title={texts.title}
      description={texts.description}
      items={routes}
      keyExtractor={routeKey}
      renderItem={(route) => (
        <RouteMenuItem
          testID={`route-${route.from.id ?? 'geo'}`}
          fromLabel={route.from.displayName}
          toLabel={route.to.displayName}
          onPress={() => navigator.showEditMyRoute(route)}
        />
      )}
      onReorder={(reordered) => dispatch(actions.overrideRoutes(reordered))}
      addButton={{ text: texts.addRoute, onPress: () => navigator.showAddMyRoute() }}
    />
  );
}
