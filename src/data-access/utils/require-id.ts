import { type MonoTypeOperatorFunction, tap } from 'rxjs';

/** For an answer that has to be one record. Without its id it is none, though the backend says that all is well. */
export function requireID<Entity extends object>(idName: keyof Entity): MonoTypeOperatorFunction<Entity> {
  return tap((record) => {
    if (!record?.[idName]) throw new Error(`The answer is no record with a ${String(idName)}`);
  });
}
