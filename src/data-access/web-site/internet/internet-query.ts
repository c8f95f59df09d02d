/*
 * Reads the broadband held for an entrance address, and whether a load is under way.
 */
import { selectorFamily } from '@/state/entity-store';
import type { InternetConnection } from './internet-connections';
import { internetStore } from './internet-store';

/**
 * One shared array, so the selector gives the same reference while nothing is held.
 */
const NONE: readonly InternetConnection[] = [];

export class InternetQuery {
  readonly isLoading$ = internetStore.select(({ isLoading }) => isLoading);
  /**
   * An empty list means that nothing is held yet, be it before the load or after a failed one.
   */
  readonly selectByEntryAddressID = selectorFamily((entryAddressID: string) =>
    internetStore.select(({ entities }) => entities.get(entryAddressID)?.connections ?? NONE),
  );

  hasEntity(entryAddressID: string): boolean {
    return internetStore.hasEntity(entryAddressID);
  }
}

export const internetQuery = new InternetQuery();
