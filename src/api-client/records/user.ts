import type { Address } from './address';
import type { CasePreview } from './case-preview';

export type UserProfile = { consent?: KnownConsent };

/** Whether the user agrees to receive news about saved homes and saved searches. */
export type UserConsent = { favorites: boolean; searches: boolean };

/** What a profile does not tell of was not given. But it was not taken back either. */
export type KnownConsent = Partial<UserConsent>;

/** A consent that is left out stays as the backend has it. */
export type UserUpdate = { consent?: KnownConsent };

/** The device's push-messaging token. */
export type UserTokenBody = { token: string };

/** The ids of all saved homes. */
export type FavoriteIDs = { addressIDs?: string[]; previewIDs?: string[] };

/** One saved home: a coming-soon listing when it has a preview, else an address. */
export type UserFavorite = { address?: Address; preview?: CasePreview; note?: string };

/** The user's note on a saved home. */
export type FavoriteData = { note: string };

/** A folder of saved homes. */
export type FavoriteFolder = { folderID?: string; name: string };

/** Which saved homes go into or out of which folder; passed on as it comes. */
export type FavoriteItemFolder = Record<string, unknown>;
