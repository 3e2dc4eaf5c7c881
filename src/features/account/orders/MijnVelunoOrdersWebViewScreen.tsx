/*
 * Shows the account site's page in a web view, opened with a token that is verified first. Until
 * that token arrives there is only a spinner. After that each navigation goes to the back handling
 * and is checked by its address, and the site's login page, its account root or a 500 answer
 * closes the screen through leave.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppNavigator } from '@/app/navigation/useAppNavigator';
import { useService } from '@/app/registry/useService';
import { PageSpinner, WebPage } from '@/design-system/web-page/WebPage';
import type { WebViewHandle, WebViewNavigation } from '@/platform/web-view/webViewProps';
import { MijnVelunoService } from '../public/MijnVelunoService';
import { accountSiteSource, MijnVelunoPage } from '../public/site/accountSite';
import { showLoggedOutAlert, showSiteErrorAlert } from '../public/site/siteAlerts';
import { useBackThroughPages } from '../site/useBackThroughPages';

/** The account site's page of orders, which is there in Dutch only. */
export function MijnVelunoOrdersWebViewScreen() {
  const navigator = useAppNavigator();
  const page = useRef<WebViewHandle>(null);
  const { followPages, allowLeaving } = useBackThroughPages(page);
  // A ref and not state, because a second report may come before the next render and must already
  // see the change.
  const hasLeft = useRef(false);
  const webViewToken = useVerifiedWebViewToken(() => leave(showSiteErrorAlert));

  /** Once, though a web view reports an address more often. */
  function leave(sayWhy?: () => void) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    allowLeaving();
    // The ref is still null when the token could not be verified, since only the spinner has been
    // drawn by then.
    page.current?.stopLoading();
    sayWhy?.();
    navigator.menu.mijnVeluno.navigateTo();
  }

  function watch(state: WebViewNavigation) {
    const { url = '' } = state;
    followPages(state);
    // An address with /account/inloggen anywhere in it closes with an alert. One that ends in
    // /account/ closes silently, while a deeper page such as /account/x stays open.
    if (url.includes('/account/inloggen')) leave(showLoggedOutAlert);
    else if (url.endsWith('/account/')) leave();
  }

  if (!webViewToken) return <PageSpinner />;
  return (
    <WebPage
      ref={page}
      source={accountSiteSource(`nl_nl${MijnVelunoPage.CARD_PRODUCT}`, webViewToken)}
      onNavigationStateChange={watch}
      onHttpError={({ statusCode }) => statusCode === 500 && leave(showSiteErrorAlert)}
    />
  );
}

function useVerifiedWebViewToken(onFailure: () => void): string | undefined {
  const service = useService(MijnVelunoService);
  const [token, setToken] = useState<string>();
  // The callback is new on each render. As a dependency of the effect it would have the tokens
  // verified again each time; an effect event calls the latest one without that.
  const fail = useEffectEvent(onFailure);

  useEffect(() => {
    let isShown = true;
    service.verifyTokens().then(
      ({ webViewToken }) => setToken(webViewToken),
      () => {
        if (isShown) fail();
        // A session that ends takes this screen with it, before the failure arrives.
        else if (!service.isLoggedIn()) showSiteErrorAlert();
      },
    );
    return () => {
      isShown = false;
    };
  }, [service]);

  return token;
}
