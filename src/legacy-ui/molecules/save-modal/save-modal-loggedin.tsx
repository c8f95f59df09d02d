/*
 * Draws the form for naming a search and choosing its messages by e-mail and push. It holds no
 * state: each value comes in as a prop and each change goes out through the setter beside it, so
 * the owner has the current values when `handleSaveSearch` is called. "Not now" only calls
 * `onClose`.
 */
import { StyleSheet } from 'react-native';
import { Heading } from '../../atoms/heading/heading';
import { InputField } from '../../atoms/input-field/input-field';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { locale } from '../../da';
import { NotificationInfoBox } from '../notification-info-box/notification-info-box';
import { ToggleOption } from '../toggle-option/toggle-option';
import { NotNow } from './not-now';

type SaveModalLoggedinProps = {
  name: string;
  setName: (name: string) => void;
  emailNotifications: boolean;
  setEmailNotifications: (isOn: boolean) => void;
  pushNotifications: boolean;
  setPushNotifications: (isOn: boolean) => void;
  /**
   * Decides only whether the box about missing messages is shown. Both toggles can be changed
   * without consent, and the choice is saved all the same.
   */
  hasConsent: boolean;
  consentPress: () => void;
  /**
   * Takes no arguments, as the owner already holds the name and both choices. The button is
   * disabled while `name` is the empty string, so it is not called without a name.
   */
  handleSaveSearch: () => void;
  onClose: () => void;
};

const texts = locale.search.saveSearch;

export function SaveModalLoggedin({
  name,
  setName,
  emailNotifications,
  setEmailNotifications,
  pushNotifications,
  setPushNotifications,
  hasConsent,
  consentPress,
  handleSaveSearch,
  onClose,
}: SaveModalLoggedinProps) {
  return (
    <>
      <Heading type="large" textStyle={styles.centered}>
        {texts.saveYour}
      </Heading>
      <InputField
        aria-label={texts.placeHolder}
        value={name}
        canDelete
        noBonusHeight
        onChangeValue={setName}
      />
      {!hasConsent && <NotificationInfoBox type="search" noIcon onPress={consentPress} />}
      <ToggleOption
        title={texts.email}
        size="small"
        active={emailNotifications}
        onValueChange={setEmailNotifications}
      />
      <ToggleOption
        title={texts.push}
        size="small"
        active={pushNotifications}
        onValueChange={setPushNotifications}
      />
      <MobileUiButton title={texts.save} disabled={!name} style={styles.button} onPress={handleSaveSearch} />
      <NotNow onPress={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  centered: { textAlign: 'center' },
  button: { width: '100%' },
});
