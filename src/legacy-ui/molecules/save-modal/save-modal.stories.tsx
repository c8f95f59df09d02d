/*
 * Opens the dialog for a signed-in user without and with push consent, and for a signed-out one.
 */
import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SaveModal, type SaveModalProps } from './save-modal';

export default { title: 'Older/SaveModal', component: SaveModal } satisfies StoryMeta<SaveModalProps>;

export const SignedIn: StoryVariant = { render: () => <OpenedModal loggedIn /> };
export const SignedInWithConsent: StoryVariant = {
  render: () => <OpenedModal loggedIn userHasPushConsent />,
};
export const SignedOut: StoryVariant = { render: () => <OpenedModal loggedIn={false} /> };

/**
 * No `navigation` is given, so the links to login and consent do nothing here. Saving prints the
 * new metadata to the console and then closes the dialog, as `SaveModal` calls `onClose` itself.
 */
function OpenedModal(props: Pick<SaveModalProps, 'loggedIn' | 'userHasPushConsent'>) {
  return (
    <Opener>
      {(isVisible, close) => (
        <SaveModal
          {...props}
          visible={isVisible}
          search={{ searchID: 'vanløse', query: {}, metadata: { name: 'Villa i Vanløse' } }}
          onSaveSearch={({ metadata }) => console.log('onSaveSearch', metadata)}
          onClose={close}
        />
      )}
    </Opener>
  );
}
