/*
 * Lists the saved routes from the store on the dashboard, or shows a tip with a button when there
 * are none. The settings pencil and the tip's button share one handler, which opens the user's
 * routes.
 */
import { onlyUniqueProp } from '@/app/lists/lists';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { useAppSelector } from '@/app/store/useAppSelector';
import { routeKey } from '@/features/planner/public/routes/MyRoute';
import { routesStore } from '@/features/planner/public/routes/routesStore';
import { i18n } from '@/localisation/v2/i18n';
import { WidgetMessage } from '../../public/WidgetMessage';
import { WidgetBase } from '../WidgetBase';
import { FavoriteRoutesWidgetView } from './FavoriteRoutesWidgetView';

export function FavoriteRoutesWidget() {
  const navigator = useAppNavigator();
  const routes = useAppSelector(useService(routesStore).selectors.getRoutes);
  const { title, message, buttonText } = i18n.planner.widgets.route;
  const editRoutes = () => navigator.navigateToMyRoutes();
  // Routes with an equal routeKey are reduced to one before drawing, because the same key serves
  // as the React key and must be unique among siblings. The tip depends on the unfiltered list,
  // which is empty exactly when the filtered one is.
  return (
    <WidgetBase widgetName={title} onSettingsPress={editRoutes}>
      {routes.filter(onlyUniqueProp(routeKey)).map((route) => (
        <FavoriteRoutesWidgetView key={routeKey(route)} route={route} />
      ))}
      {routes.length === 0 && (
        <WidgetMessage
          type="tip"
          message={message}
          button={{ text: buttonText, onPress: editRoutes, testID: 'no-favorite-routes-button' }}
        />
      )}
    </WidgetBase>
  );
}
