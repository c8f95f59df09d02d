/*
 * Shows the confirmation dialog with the texts for removing a home and for removing a search. Both
 * variants render `Question`, which leaves it to `Opener` to keep track of whether the dialog is
 * open.
 */
import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ConfirmationModal, type ConfirmationModalProps } from './confirmation-modal';

export default {
  title: 'Organisms/ConfirmationModal',
  component: ConfirmationModal,
} satisfies StoryMeta<ConfirmationModalProps>;

export const DeleteFavorite: StoryVariant = {
  render: () => (
    <Question title="Fjern bolig" body="Fjern boligen fra dine gemte boliger" confirmText="Fjern bolig" />
  ),
};
export const DeleteSearch: StoryVariant = {
  render: () => (
    <Question
      title="Fjern søgning"
      body="Fjern søgningen fra dine gemte søgninger"
      confirmText="Fjern søgning"
    />
  ),
};

/**
 * Starts closed. `close` is wired to `onClose` alone, while confirming and cancelling only log.
 */
function Question(texts: Pick<ConfirmationModalProps, 'title' | 'body' | 'confirmText'>) {
  return (
    <Opener startsOpen={false}>
      {(isVisible, close) => (
        <ConfirmationModal
          {...texts}
          isVisible={isVisible}
          onConfirm={() => console.log('onConfirm')}
          onCancel={() => console.log('onCancel')}
          onClose={close}
        />
      )}
    </Opener>
  );
}
