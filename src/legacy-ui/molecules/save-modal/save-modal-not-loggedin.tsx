/*
 * Tells a signed-out user that saving a search takes a profile, and offers a login button and a
 * way out. It does nothing itself: both presses go to the owner.
 */
import { StyleSheet } from 'react-native';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { NotNow } from './not-now';

/**
 * Pressing the login button calls `onLogin` alone and not `onClose` as well. The owner must
 * therefore close the dialog itself before it leaves for the login.
 */
type SaveModalNotLoggedinProps = { onClose: () => void; onLogin: () => void };

export function SaveModalNotLoggedin({ onClose, onLogin }: SaveModalNotLoggedinProps) {
  return (
    <>
      <MobileUiIcon name="search_heart" style={styles.icon} />
      <Heading size={18} textStyle={styles.centered}>
        Log ind for at gemme søgning
      </Heading>
      <MobileUiText size={16} textStyle={styles.centered}>
        Log ind eller opret profil, så du kan gemme søgninger og få opdateringer som push-besked og mail.
      </MobileUiText>
      <MobileUiButton title="Log ind" style={styles.button} onPress={onLogin} />
      <NotNow onPress={onClose} />
    </>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center', width: 78, height: 78 },
  centered: { textAlign: 'center' },
  button: { width: '100%' },
});
