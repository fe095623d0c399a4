const REQUEST_TIMEOUT_MS = 15_000;

/** Gives up a request that gets no answer: `fetch` itself may wait for ever. */
export async function inTime<Answer>(request: (signal: AbortSignal) => Promise<Answer>) {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), REQUEST_TIMEOUT_MS);
  try {
    return await request(abort.signal);
  } finally {
    clearTimeout(timer);
  }
}
