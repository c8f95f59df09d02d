export type AlertButton = { text: string; onPress?: () => void };

type AlertOptions = {
  /** Can be closed without a choice, which `onDismiss` reports. */
  cancelable?: boolean;
  onDismiss?: () => void;
};

/** Shows the system's own dialog. */
export type Alert = (
  title: string,
  message?: string,
  buttons?: readonly AlertButton[],
  options?: AlertOptions,
) => void;

export const alert: Alert = (...dialog) => installed(...dialog);

export function installAlert(adapter: Alert) {
  installed = adapter;
}

let installed: Alert = () => {};
