/** Makes copies of a sample record with some fields changed. */
export const maker =
  <Sample extends object>(sample: Readonly<Sample>) =>
  (changes: Partial<Sample> = {}): Sample => ({ ...sample, ...changes });
