import { isMember } from '@/base/isMember';
import { refuse } from '@/base/mapper';

/** A part that may be 0 or empty, but not null or missing. */
export function present<Value>(value: Value, name: string): NonNullable<Value> {
  if (value === null) refuse(`null ${name}`);
  if (value === undefined) refuse(`undefined ${name}`);
  return value as NonNullable<Value>;
}

/** A part that must be one of the enum's values. */
export function known<Member extends string>(members: Record<string, Member>, value: unknown, name: string): Member {
  const text = present(value, name);
  return isMember(members, text) ? text : refuse(`invalid ${name}`);
}
