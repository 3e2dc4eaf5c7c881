import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { Screen } from '@/design-system/screens/Screen';
import {
  MijnVelunoWebView,
  type MijnVelunoWebViewHandle,
  type MijnVelunoWebViewProps,
} from '../public/site/MijnVelunoWebView';
import { isMijnVelunoRoute, useRouteNamesFromRoot } from './routeNamesFromRoot';

/** A page of the account site as a screen of a stack, whose way back leads through the pages first. */
export function MijnVelunoWebViewScreen({ onNavigationStateChange, ...page }: MijnVelunoWebViewProps) {
  const navigation = useNavigation();
  const navigator = useAppNavigator();
  const routeNames = useRouteNamesFromRoot();
  const webView = useRef<MijnVelunoWebViewHandle>(null);
  const isClosing = useRef(false);
  const [canGoBack, setCanGoBack] = useState(false);

  usePreventRemove(canGoBack, ({ data }) => {
    if (isClosing.current) navigation.dispatch(data.action);
    else webView.current?.goBack();
  });

  function close() {
    isClosing.current = true;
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
          setCanGoBack(state.canGoBack);
        }}
        onClose={close}
      />
    </Screen>
  );
}
