/*
 * Shows a page of the account site, opened as the customer where the token usage asks for it.
 * First useAdmission decides whether the page may open and with which token; until then a spinner
 * stands in its place. Once admitted, the token and path go to accountSiteSource, which leaves the
 * token out for addresses off the site. Failures end in an alert and a call to onClose, and the
 * parent must then take the view away, as it does not hide itself.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { useService } from '@/app/registry/useService';
import { PageSpinner, WebPage } from '@/design-system/web-page/WebPage';
import type { WebViewHandle, WebViewHttpError, WebViewNavigation } from '@/platform/web-view/webViewProps';
import { MijnVelunoError } from '../client/MijnVelunoError';
import { MijnVelunoService } from '../MijnVelunoService';
import { accountSiteSource } from './accountSite';
import { showLoggedOutAlert, showSiteErrorAlert } from './siteAlerts';

/** Whether the page is opened as the customer who is logged in: never, where there is one, or only so. */
export type TokenUsage = 'none' | 'optional' | 'required';

export interface MijnVelunoWebViewHandle {
  canGoBack(): boolean;
  goBack(): void;
}

export interface MijnVelunoWebViewProps {
  /** What follows the account site's base address. */
  velunoUrl: string;
  /**
   * Counts as "required" when left out.
   */
  tokenUsage?: TokenUsage;
  onNavigationStateChange?: (state: WebViewNavigation) => void;
  onHttpError?: (error: WebViewHttpError) => void;
}

interface Props extends MijnVelunoWebViewProps {
  ref?: Ref<MijnVelunoWebViewHandle>;
  /** The view gives up: the customer is logged out, or the site has failed. */
  onClose?: () => void;
}

export function MijnVelunoWebView({
  ref,
  velunoUrl,
  tokenUsage = 'required',
  onNavigationStateChange,
  onHttpError,
  onClose,
}: Props) {
  const page = useRef<WebViewHandle>(null);
  // A ref and not state: the parent asks for it when a button is pressed, and a change needs no
  // redraw.
  const canGoBack = useRef(false);
  // Both methods look in the refs when called. While the spinner shows there is no page yet, so
  // canGoBack gives false and goBack does nothing.
  useImperativeHandle(ref, () => ({ canGoBack: () => canGoBack.current, goBack: () => page.current?.goBack() }));

  const admission = useAdmission(tokenUsage, (failure) => {
    if (failure === MijnVelunoError.notAuthorized) showLoggedOutAlert();
    else showSiteErrorAlert();
    onClose?.();
  });
  if (!admission) return <PageSpinner />;

  return (
    <WebPage
      ref={page}
      source={accountSiteSource(velunoUrl, admission.webViewToken)}
      onNavigationStateChange={(state) => {
        // The parent hears of the navigation first, so canGoBack still gives the previous answer
        // during its callback.
        onNavigationStateChange?.(state);
        canGoBack.current = state.canGoBack;
      }}
      onHttpError={(error) => {
        // Only status 500 closes the view. Others, such as 404, leave the site's own page
        // standing, and the parent's handler gets every status, 500 included.
        if (error.statusCode === 500) {
          showSiteErrorAlert();
          onClose?.();
        }
        onHttpError?.(error);
      }}
    />
  );
}

/** Absent until the page may be opened. */
function useAdmission(
  tokenUsage: TokenUsage,
  onFailure: (failure: unknown) => void,
): { webViewToken?: string } | undefined {
  const service = useService(MijnVelunoService);
  // Undefined means still waiting, whereas an empty object means that the page may open without a
  // token.
  const [admission, setAdmission] = useState<{ webViewToken?: string }>();
  // With "optional" a failure admits the page without a token. As an effect event it uses the
  // latest callback, so a new onFailure at each render doesn't verify the tokens again.
  const fail = useEffectEvent((failure: unknown) =>
    tokenUsage === 'optional' ? setAdmission({}) : onFailure(failure),
  );

  useEffect(() => {
    if (tokenUsage === 'none') return;
    // Keeps an answer that comes after unmounting, or after a change of usage, from setting state
    // or raising an alert.
    let isShown = true;
    service.verifyTokens().then(
      ({ webViewToken }) => isShown && setAdmission({ webViewToken }),
      (failure) => isShown && fail(failure),
    );
    return () => {
      isShown = false;
    };
  }, [service, tokenUsage]);

  // With "none" the page opens at the first render, without asking the service.
  return tokenUsage === 'none' ? {} : admission;
}
