import type { Permission, PermissionStatus, Permissions } from './permissions';

type Answers = Partial<Record<Permission, PermissionStatus>>;

/** Whoever is asked says yes, unless `answers` say otherwise. */
export function createMemoryPermissions(answers: Answers = {}): Permissions {
  const answer = async (permission: Permission) => answers[permission] ?? 'granted';
  return { check: answer, request: answer };
}
