import { buildConfig } from '@/core/config/buildConfig';
import { shownPushes, tappedPushes } from '@/integrations/standIns';

const VISIBLE_MS = 5000;

const LIST_STYLE = `position: fixed; z-index: 9999; top: 12px; left: 50%; transform: translateX(-50%);
  display: grid; gap: 8px; width: min(360px, calc(100vw - 24px))`;
const STYLE = `padding: 12px 16px; border: 0; border-radius: 18px; font: 15px/1.4 system-ui, sans-serif; text-align: left;
  color: #1c1c1e; background: #fff; box-shadow: 0 8px 30px rgb(0 0 0 / 25%); cursor: pointer`;

let list: HTMLElement | undefined;

/** Imitates the notifications of phones while the app is open: the newest is at the top. */
const showNotification = (text: string, push: object) => {
  if (!list) {
    list = document.createElement('div');
    list.style.cssText = LIST_STYLE;
    document.body.append(list);
  }
  const notification = document.createElement('button');
  const sender = document.createElement('strong');
  sender.textContent = 'Tolvik';
  notification.append(sender, document.createElement('br'), text);
  notification.style.cssText = STYLE;
  notification.onclick = () => {
    notification.remove();
    tappedPushes.emit(push);
  };
  list.prepend(notification);
  setTimeout(() => notification.remove(), VISIBLE_MS);
};

let stream: EventSource | undefined;

/** Listens to the local marketplace for the customer's pushes. Without a customer, stops listening. */
export const receivePushes = (customerId?: string) => {
  stream?.close();
  // Unit tests run without a browser.
  if (!customerId || typeof EventSource === 'undefined') return;
  stream = new EventSource(`${buildConfig.TOLVIK_BASE_URL}/sandbox/pushes/${customerId}`);
  stream.onmessage = ({ data }) => {
    const { push, text } = JSON.parse(data);
    shownPushes.emit(push);
    showNotification(text, push);
  };
};
