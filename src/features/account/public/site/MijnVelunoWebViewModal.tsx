import { useRef, useState } from 'react';
import { ModalHeader } from '@/design-system/modals/ModalHeader';
import { NativeModal } from '@/design-system/modals/NativeModal';
import { Screen } from '@/design-system/screens/Screen';
import { operatingSystem } from '@/platform/operating-system/operatingSystem';
import type { WebViewNavigation } from '@/platform/web-view/webViewProps';
import { MijnVelunoWebView, type MijnVelunoWebViewHandle, type MijnVelunoWebViewProps } from './MijnVelunoWebView';

interface Props extends MijnVelunoWebViewProps {
  visible: boolean;
  /** May run twice for one closing: once for the request and once when the sheet has gone. */
  cancel: () => void;
}

/** A page of the account site in a sheet, under the page's own title. */
export function MijnVelunoWebViewModal({ visible, cancel, onNavigationStateChange, ...page }: Props) {
  const webView = useRef<MijnVelunoWebViewHandle>(null);
  const [title, setTitle] = useState('');

  function goBack() {
    if (webView.current?.canGoBack()) webView.current.goBack();
    else cancel();
  }

  function follow(state: WebViewNavigation) {
    onNavigationStateChange?.(state);
    // A page goes by its address until its title is known.
    if (!/^http/i.test(state.title ?? '')) setTitle(state.title ?? '');
  }

  return (
    <NativeModal
      visible={visible}
      presentationStyle="pageSheet"
      animationType="slide"
      onRequestClose={operatingSystem() === 'ios' ? cancel : goBack}
      onDismiss={cancel}
      accessibilityLabel={title}
    >
      <Screen>
        <ModalHeader title={title} goBack={goBack} />
        <MijnVelunoWebView {...page} ref={webView} onNavigationStateChange={follow} onClose={cancel} />
      </Screen>
    </NativeModal>
  );
}
