/*
 * Joins the web view to the stack around it: page changes feed useBackThroughPages, which decides
 * whether Back turns a page or leaves, and the web view's own close leaves at once. The place it
 * returns to depends on the route names taken when the screen opened.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Screen } from '@/design-system/screens/Screen';
import {
  MijnVelunoWebView,
  type MijnVelunoWebViewHandle,
  type MijnVelunoWebViewProps,
} from '../public/site/MijnVelunoWebView';
import { isMijnVelunoRoute, useRouteNamesFromRoot } from './routeNamesFromRoot';
import { useBackThroughPages } from './useBackThroughPages';

/** A page of the account site as a screen of a stack. */
export function MijnVelunoWebViewScreen({ onNavigationStateChange, ...page }: MijnVelunoWebViewProps) {
  const navigation = useNavigation();
  const navigator = useAppNavigator();
  const routeNames = useRouteNamesFromRoot();
  const webView = useRef<MijnVelunoWebViewHandle>(null);
  const { followPages, allowLeaving } = useBackThroughPages(webView);

  // allowLeaving has to come first: otherwise, with earlier pages to go back to, the attempt to
  // leave would be turned into a step back in the web view.
  function close() {
    allowLeaving();
    if (isMijnVelunoRoute(routeNames)) navigator.menu.mijnVeluno.navigateTo();
    else navigation.goBack();
  }

  return (
    <Screen>
      <MijnVelunoWebView
        {...page}
        ref={webView}
        onNavigationStateChange={(state) => {
          onNavigationStateChange?.(state);
          followPages(state);
        }}
        onClose={close}
      />
    </Screen>
  );
}
