/*
 * Catalogue entry with no source. The height is given because the picture fills its frame and
 * brings no size itself.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ImageWithLoad } from './image-with-load';

type Props = React.ComponentProps<typeof ImageWithLoad>;

export default { title: 'Atoms/ImageWithLoad', component: ImageWithLoad } satisfies StoryMeta<Props>;

/** Without a picture it loads for ever. */
export const Default: StoryVariant<Props> = { args: { style: { height: 200 } } };
