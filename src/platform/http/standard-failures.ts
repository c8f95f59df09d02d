/**
 * On phones a request that reached nobody fails with an error of Expo's own. Packages such as the identity client
 * know a lost connection by the standard's `TypeError` alone, and would take this one for an answer.
 */
export function withStandardFailures(send: typeof fetch): typeof fetch {
  return async (address, options) => {
    try {
      return await send(address, options);
    } catch (error) {
      throw options?.signal?.aborted ? error : new TypeError('Network request failed', { cause: error });
    }
  };
}
