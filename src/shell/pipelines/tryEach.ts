/** Takes the steps one after another; one that fails does not keep the next from running. */
export async function tryEach(...steps: (() => unknown)[]) {
  for (const step of steps) {
    try {
      await step();
    } catch {
      // Sign-in or sign-out is complete: there is nothing to show the member.
    }
  }
}
