import { backButton } from '../back-button/back-button';
import type { Alert, AlertButton } from './alert';

// Like the app's own dialogs. Their colours and sizes lie in a layer above this one.
const DIALOG_STYLE = `
  box-sizing: border-box; width: 328px; max-width: calc(100% - 48px); padding: 24px; border: 0; border-radius: 16px;
  font: 14px/22px DedoSans-Regular; color: #3d3d3d; overflow-wrap: anywhere;
  box-shadow: 0 0 0 100vmax rgba(0, 0, 0, 0.45);`;
const TITLE_STYLE = 'display: block; margin-bottom: 8px; font: 20px/28px DedoSans-Bold; color: #060d42;';
const BUTTON_STYLE = `
  min-height: 44px; padding: 0 12px; border: 0; background: none; font: 14px/22px DedoSans-Bold; color: #060d42;
  cursor: pointer;`;

/** The browser's own alert knows no buttons but its own, so this is a dialog with the same manners. */
export const browserAlert: Alert = (title, message, buttons, options) => {
  // Without a choice to make, any way out is as good as the button.
  const { cancelable = !buttons, onDismiss } = options ?? {};
  const dialog = document.createElement('dialog');
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  dialog.style.cssText = DIALOG_STYLE;

  const close = (then?: () => void) => {
    dialog.close();
    dialog.remove();
    forgetBackButton();
    then?.();
  };
  // The Escape key is also the back button, which is heard below.
  dialog.oncancel = (event) => event.preventDefault();
  const forgetBackButton = backButton.onPress(() => {
    if (cancelable) close(onDismiss);
    return true;
  });
  const passOver = (event: MouseEvent) => {
    // The second click of a double click was meant for what opened the dialog, wherever it falls.
    if (event.detail > 1) event.stopImmediatePropagation();
  };
  dialog.addEventListener('click', passOver, { capture: true });
  dialog.onclick = ({ target }) => {
    const isBackdrop = target === dialog;
    if (isBackdrop && cancelable) close(onDismiss);
  };

  const row = element('div', 'display: flex; justify-content: flex-end; flex-wrap: wrap; margin-top: 16px;');
  row.append(...(buttons ?? [{ text: 'OK' }]).map((button) => createButton(button, close)));
  const content = element('div', '');
  content.append(
    element('strong', TITLE_STYLE, title),
    element('span', 'white-space: pre-line;', message),
    row,
  );
  dialog.append(content);
  document.body.append(dialog);
  dialog.showModal();
};

function createButton({ text, onPress }: AlertButton, close: (then?: () => void) => void) {
  const button = element('button', BUTTON_STYLE, text);
  button.onclick = () => close(onPress);
  return button;
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const created = document.createElement(tag);
  created.style.cssText = style;
  created.textContent = text;
  return created;
}
