import type { Members } from '@/api-client/operations/query-parameters';

/** What a search holds as a set or a list. */
export function toList<Value>(members: Members<Value> | null | undefined): Value[] {
  return [...(members ?? [])];
}
