/** Makes records like the sample one: a caller names only what matters. */
export const maker =
  <Sample extends object>(sample: Readonly<Sample>) =>
  (changes: Partial<Sample> = {}): Sample => ({ ...sample, ...changes });
