import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CookieInformationModal, type CookieInformationModalProps } from './cookie-information-modal';

export default {
  title: 'Organisms/CookieInformationModal',
  component: CookieInformationModal,
} satisfies StoryMeta<CookieInformationModalProps>;

/** Hidden. */
export const Default: StoryVariant<CookieInformationModalProps> = { args: { isVisible: false } };
export const Primary: StoryVariant = {
  render: () => (
    <Opener>
      {(isVisible) => (
        <CookieInformationModal
          isVisible={isVisible}
          onAccept={() => console.log('Accept cookies')}
          onOpenCookieConsent={() => console.log('Open cookie consent')}
        />
      )}
    </Opener>
  ),
};
