/** Listeners that are told in the order in which they came. */
export function createListeners<Event>() {
  const listeners = new Set<{ listen: (event: Event) => void }>();
  return {
    add: (listen: (event: Event) => void) => {
      const entry = { listen };
      listeners.add(entry);
      return () => {
        listeners.delete(entry);
      };
    },
    notify: (event: Event) => {
      for (const { listen } of [...listeners]) listen(event);
    },
  };
}
