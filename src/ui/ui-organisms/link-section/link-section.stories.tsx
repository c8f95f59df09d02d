import { pageColouredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { settings } from '@/settings';
import { type LinkItem, LinkSection } from './link-section';

type Props = React.ComponentProps<typeof LinkSection>;

export default {
  title: 'Organisms/LinkSection',
  component: LinkSection,
  decorators: [pageColouredFrame({ padding: 20 })],
} satisfies StoryMeta<Props>;

export const MyProfile: StoryVariant<Props> = {
  args: {
    title: 'Min Profil',
    links: [
      { icon: 'Heart', ...logged('Mine oplysninger') },
      { icon: 'Heart', ...logged('Email og notifikationer') },
    ],
  },
};
export const Information: StoryVariant<Props> = {
  args: {
    title: 'Information',
    links: [
      { title: 'Privatlivspolitik', url: `${settings.webOrigin}/information/privatlivspolitik` },
      logged("Om app'en"),
      { title: 'Kontakt Kalvora', url: `${settings.webOrigin}/information/kontakt-kalvora` },
    ],
  },
};

function logged(title: string): LinkItem {
  return { title, onPress: () => console.log(title) };
}
