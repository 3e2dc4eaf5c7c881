import { configuration } from '@/app/configuration/configuration';
import { WebPage } from '@/design-system/web-page/WebPage';

export function WaitWebview() {
  return <WebPage source={{ url: configuration.WAIT_WEBVIEW_URL }} spinner="firstPage" />;
}
