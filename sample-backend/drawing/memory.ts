type Memory<Value> = { get: (key: string, make: () => Promise<Value>) => Promise<Value> };

/** Keeps the values that were used last. Two who ask at the same time share the work. */
export function createMemory<Value>(most: number): Memory<Value> {
  const held = new Map<string, Promise<Value>>();
  return {
    get(key, make) {
      const value = held.get(key) ?? make();
      held.delete(key);
      held.set(key, value);
      value.catch(() => held.delete(key));
      const [oldest] = held.keys();
      if (held.size > most && oldest !== undefined) held.delete(oldest);
      return value;
    },
  };
}
