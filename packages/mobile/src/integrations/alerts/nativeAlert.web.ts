import type { AlertButton, AlertContent, showAlert as showPhoneAlert } from './nativeAlert';

const STYLE = `
.native-alert { width: min(270px, calc(100vw - 48px)); padding: 0; border: 0; border-radius: 14px; overflow: hidden;
  font: 15px/1.4 system-ui, sans-serif; color: #1c1c1e; background: #fff; text-align: center;
  box-shadow: 0 12px 40px rgb(0 0 0 / 18%); }
.native-alert::backdrop { background: rgb(0 0 0 / 35%); }
.native-alert h2 { margin: 20px 20px 4px; font-size: 17px; line-height: 1.3; }
.native-alert p { margin: 0 20px; white-space: pre-line; }
.native-alert div { display: flex; flex-wrap: wrap; margin-top: 20px; border-top: 1px solid #e5e5ea; }
.native-alert button { flex: 1 0 50%; min-height: 46px; padding: 8px; border: 0; box-shadow: 0 0 0 0.5px #e5e5ea;
  font: inherit; color: #0a60c2; background: none; cursor: pointer; }
.native-alert button:focus-visible { outline: 2px solid #0a60c2; outline-offset: -4px; border-radius: 10px; }
.native-alert button[data-style='cancel'] { font-weight: 600; }
`;

const create = <Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') => {
  const element = document.createElement(tag);
  element.textContent = text;
  return element;
};

const drawButton = ({ text, onPress, style }: AlertButton, dialog: HTMLElement) => {
  const button = create('button', text);
  if (style) button.dataset.style = style;
  button.onclick = () => {
    dialog.remove();
    onPress?.();
  };
  return button;
};

const draw = ({ title, message, buttons }: AlertContent) => {
  const dialog = create('dialog');
  dialog.className = 'native-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  const row = create('div');
  row.append(...buttons.map((button) => drawButton(button, dialog)));
  dialog.append(create('style', STYLE), create('h2', title), create('p', message), row);
  // `preventDefault` on the `cancel` event only works once: the second Escape would close the dialog.
  dialog.onkeydown = (event) => {
    if (event.key === 'Escape') event.preventDefault();
  };
  return dialog;
};

/** Imitates the native dialogs of phones. A second one opens above the first. */
export const showAlert: typeof showPhoneAlert = (content) => {
  const dialog = draw(content);
  document.body.append(dialog);
  dialog.showModal();
};
