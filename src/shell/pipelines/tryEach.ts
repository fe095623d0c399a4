/** Takes the steps one after another; one that fails does not keep the next from running. */
export async function tryEach(...steps: (() => unknown)[]) {
  for (const step of steps) {
    try {
      await step();
    } catch {
      // The member has left or come already: there is nothing to tell them.
    }
  }
}
