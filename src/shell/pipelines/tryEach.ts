/** Runs the steps in order, even if one fails. */
export async function tryEach(...steps: (() => unknown)[]) {
  for (const step of steps) {
    try {
      await step();
    } catch {
      // Signing in or out has already succeeded: there is nothing to show.
    }
  }
}
