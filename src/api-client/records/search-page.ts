import type { Address } from './address';
import type { Case } from './case';
import type { CasePreview } from './case-preview';
import type { Realtor } from './realtor';
import type { UserFavorite } from './user';

/** One page of hits; `totalHits` counts those of all pages. */
export type CasesPage = { cases?: Case[]; totalHits?: number };
export type AddressesPage = { addresses?: Address[]; totalHits?: number };
export type CasePreviewsPage = { previews?: CasePreview[]; totalHits?: number };
export type UserFavoritesPage = { favorites?: UserFavorite[]; totalHits?: number };
export type RealtorsPage = { realtors?: Realtor[] };
