import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Map as KitMap, type MapProps } from './map';

export default { title: 'Organisms/Map', component: KitMap } satisfies StoryMeta<MapProps>;

export const Default: StoryVariant<MapProps> = {};
