/*
 * Holds the name and the message choices while a search is being saved, and shows either the form
 * or the request to log in, depending on `loggedIn`. The form edits the state through the setters;
 * `save` then builds the finished search, hands it to the owner and closes. The links to login and
 * consent go through `leaveFor`, which closes before it navigates. Storing the search is left to
 * `onSaveSearch`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { UserSearch } from '@/domain/search/user-search';
import { useAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-analytics';
import type { NavigateArguments } from '@/foundation/routes';
import { Dialog } from '@/ui/hosts/sheet/dialog';
import { locale } from '../../da';
import { calculateHeaderTitle } from '../../tokens/calculate-header-title';
import { spacings } from '../../tokens/sizes';
import { describeMessages, nameSavedSearch } from './name-saved-search';
import { SaveModalLoggedin } from './save-modal-loggedin';
import { SaveModalNotLoggedin } from './save-modal-not-loggedin';

export type SaveModalProps = {
  visible: boolean;
  loggedIn: boolean;
  /**
   * Without a search the dialog can still be drawn, but pressing save then does nothing and leaves
   * it open.
   */
  search?: UserSearch;
  navigation?: { navigate: (...route: NavigateArguments) => void };
  /** Of a drawn area. */
  polygonFilter?: unknown;
  /** To messages about saved searches. */
  userHasPushConsent?: boolean;
  onClose: () => void;
  onSaveSearch: (search: UserSearch) => void;
};

const OPENED = { content: 'search_tool', params: { type: 'initiate save search' } };

/** Names a search and chooses how to hear of new homes, for whoever is signed in. Mount it anew for each search. */
export function SaveModal({
  visible,
  loggedIn,
  search,
  navigation,
  polygonFilter,
  userHasPushConsent = false,
  onClose,
  onSaveSearch,
}: SaveModalProps) {
  const { logEvent } = useAnalytics(OPENED);
  // Initial values are read only at mount, here and for the two choices below. A later `search`
  // prop would leave the old name in the field, and hiding the dialog through `visible` does not
  // reset what was typed. Messages default to off when the search has no `subscribe`.
  const [name, setName] = useState(() => calculateHeaderTitle(search?.metadata.name, !!polygonFilter));
  const [email, setEmail] = useState(search?.metadata.subscribe?.email ?? false);
  const [pushNotification, setPushNotification] = useState(
    search?.metadata.subscribe?.pushNotification ?? false,
  );

  // Reports the choice, hands over the search and closes, in that order. `onSaveSearch` is not
  // awaited, so the dialog closes without knowing how a slow save ends.
  const save = () => {
    if (!search) return;
    const messages = { email, pushNotification };
    logEvent('search_tool', { type: 'save search', variation: describeMessages(messages) });
    onSaveSearch(nameSavedSearch(search, name, messages));
    onClose();
  };
  // Closes first, so that the dialog does not stay open over the screen it leads to. Without
  // `navigation` it returns before closing, and the press has no effect.
  const leaveFor = (...route: NavigateArguments) => {
    if (!navigation) return;
    onClose();
    navigation.navigate(...route);
  };
  return (
    <Dialog
      isVisible={visible}
      label={locale.search.saveSearch.title}
      maxWidth={500}
      style={styles.content}
      onClose={onClose}
    >
      {loggedIn ? (
        <SaveModalLoggedin
          name={name}
          setName={setName}
          emailNotifications={email}
          setEmailNotifications={setEmail}
          pushNotifications={pushNotification}
          setPushNotifications={setPushNotification}
          hasConsent={userHasPushConsent}
          consentPress={() => leaveFor('More', { screen: 'MoreConsent' })}
          handleSaveSearch={save}
          onClose={onClose}
        />
      ) : (
        <SaveModalNotLoggedin onClose={onClose} onLogin={() => leaveFor('Login')} />
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  content: { gap: spacings.small },
});
