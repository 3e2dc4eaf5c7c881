import { addStyleSheet } from '../style-sheet/addStyleSheet.web';
import { element } from '../style-sheet/element.web';
import { bannerStyles } from './bannerStyles.web';
import type { LocalNotification } from './LocalNotification';

const banners = new Map<string, HTMLElement>();
let tray: HTMLElement | undefined;

/** A page has no tray to find it back in, so a banner stays until it is pressed or closed. */
export function showBanner({ id, title, body }: LocalNotification, onPress: () => void): void {
  removeBanner(id);

  const message = element('button');
  message.append(element('strong', title), element('span', body));
  message.onclick = () => {
    removeBanner(id);
    onPress();
  };

  const close = element('button', '×');
  close.setAttribute('aria-label', document.documentElement.lang === 'en' ? 'Dismiss notification' : 'Melding wissen');
  close.onclick = () => removeBanner(id);

  const banner = element('div');
  banner.setAttribute('role', 'alert');
  banner.append(message, close);
  banners.set(id, banner);
  tray ??= addTray();
  tray.prepend(banner);
}

export function removeBanner(id: string): void {
  banners.get(id)?.remove();
  banners.delete(id);
}

function addTray(): HTMLElement {
  addStyleSheet(bannerStyles);
  const added = document.body.appendChild(element('div'));
  added.className = 'banners';
  return added;
}
