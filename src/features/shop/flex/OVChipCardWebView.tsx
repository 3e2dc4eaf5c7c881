import { useRef } from 'react';
import { MijnVelunoWebViewModal } from '@/features/account/public/site/MijnVelunoWebViewModal';
import { i18n } from '@/localisation/v2/i18n';
import { openAddress } from '@/platform/address-opener/openAddress';
import { showAlert } from '@/platform/alert/showAlert';
import { useVelunoWebshopUrlSuffixes } from './useVelunoWebshopUrlSuffixes';

/** The web shop of the account site, until it comes to a page that the app doesn't show. */
export function OVChipCardWebView({ webViewUrl, onClose }: { webViewUrl: string; onClose: () => void }) {
  const { data: lists } = useVelunoWebshopUrlSuffixes();
  // An address is reported when its load begins, and again when it ends.
  const hasLeft = useRef(false);

  function follow({ url }: { url: string }) {
    if (!lists || hasLeft.current) return;
    const endsIn = (suffixes: string[]) => suffixes.some((suffix) => url.endsWith(suffix));
    const isRefused = endsIn(lists.urlSuffixListForClosingWebviewWithError);
    const isForBrowser = endsIn(lists.urlSuffixListForOpenWebviewLinkInBrowser);
    if (!isRefused && !isForBrowser && !endsIn(lists.urlSuffixListForClosingWebview)) return;

    hasLeft.current = true;
    onClose();
    const { title, message } = i18n.shop.flex.webviewError;
    if (isRefused) showAlert(title, message);
    if (isForBrowser) openAddress(url);
  }

  return (
    <MijnVelunoWebViewModal
      visible
      velunoUrl={webViewUrl}
      tokenUsage="optional"
      cancel={onClose}
      onNavigationStateChange={follow}
    />
  );
}
