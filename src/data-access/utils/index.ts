export { setProp, setProps } from '@/state/entity-store';
export { abortableRequest } from './abortable-request';
export { isServer } from './is-server';
export { makeSetSerializable } from './make-set-serializable';
export { mapApiSearch } from './map-api-search';
export type { InteractionHeaderData } from './visitor-headers';
