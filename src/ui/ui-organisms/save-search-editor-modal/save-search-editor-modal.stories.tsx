import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SaveSearchEditorModal, type SaveSearchEditorModalProps } from './save-search-editor-modal';

export default {
  title: 'Organisms/SaveSearchEditorModal',
  component: SaveSearchEditorModal,
} satisfies StoryMeta<SaveSearchEditorModalProps>;

export const CreatedConsented: StoryVariant = { render: () => <Editor isNew consented /> };
export const CreatedNoConsent: StoryVariant = { render: () => <Editor isNew /> };
export const EditConsented: StoryVariant = { render: () => <Editor isSaved consented /> };
export const EditNoConsented: StoryVariant = { render: () => <Editor isSaved /> };

type EditorProps = Partial<Pick<SaveSearchEditorModalProps, 'isNew' | 'isSaved' | 'consented'>>;

function Editor({ isNew = false, isSaved = false, consented = false }: EditorProps) {
  return (
    <Opener startsOpen={false}>
      {(isVisible, close) => (
        <SaveSearchEditorModal
          isVisible={isVisible}
          isNew={isNew}
          isSaved={isSaved}
          consented={consented}
          searchName="Villaer i brønshøj"
          pushNotification={false}
          emailNotification={false}
          onClose={close}
          onDelete={() => console.log('onDelete')}
          onUpdate={(name) => console.log('onUpdate', name)}
          onPushNotificationChange={(isOn) => console.log('onPushNotificationChange', isOn)}
          onEmailNotificationChange={(isOn) => console.log('onEmailNotificationChange', isOn)}
          onConsentChange={(isGiven) => console.log('onConsentChange', isGiven)}
          onGoToSearches={() => console.log('onGoToSearches')}
        />
      )}
    </Opener>
  );
}
