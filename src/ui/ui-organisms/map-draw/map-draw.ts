import { Buttons } from './buttons';
import { Guide } from './guide';
import { Layer } from './layer';

/** What a map needs on which people draw the area that they search. */
export const MapDraw = { Layer, Guide, Buttons };
