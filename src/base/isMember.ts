/** Whether a text that the server sent is a value of the enum. */
export const isMember = <Member extends string>(members: Record<string, Member>, text: unknown): text is Member =>
  (Object.values(members) as unknown[]).includes(text);
