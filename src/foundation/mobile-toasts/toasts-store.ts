import type { FlashMessageType, FlashMessageVariant } from '@/domain/shared-constants/flash-message';
import { createStore } from '@/state/entity-store';

/** One toast. */
export type FlashMessage = {
  id: string;
  title: string;
  /** The second line; it may be empty. */
  message: string;
  type?: FlashMessageType;
  variant?: FlashMessageVariant;
  /** The home that the variant "favorites" tells about. */
  imageUrl?: string;
  /** All things that have failed alike. An error stays until each of them was tried anew. */
  subjects?: readonly { id: string; name?: string }[];
  /** Has to do with the device or its connection, so it stays when somebody else signs in. */
  isImpersonal?: boolean;
};

/** The newest toast comes first. */
export const toastsStore = createStore<object, FlashMessage>({ name: 'mobileToasts', initialState: {} });
