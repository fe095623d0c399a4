import type { MirravelAnalyticsSchemas } from './schemas';

/** What an attribute of an event may hold. */
type Value = string | number | boolean | null | readonly string[];
type Holding<Name extends string, Kind = Value> = { readonly [N in Name]?: Kind };
export type Attributes = Readonly<Record<string, unknown>>;

/** The fields to send. Each is a fixed value, or a function whose parameter type says which attributes it reads. */
export type Fields = Readonly<Record<string, string | boolean | ((attributes: never) => unknown)>>;

/** How one kind of event is sent. Attributes that no field reads are dropped. */
export type AnalyticsEventHandler = {
  schema: keyof typeof MirravelAnalyticsSchemas;
  /** Tests for attributes; if one fails, the event is not sent. */
  needs?: Readonly<Record<string, (value: unknown) => boolean>>;
  /** The event's own fields. `event_type` is the event's name unless set here. */
  data: Fields;
  /** The place in the app where it happened. */
  site?: Fields;
  /** The member's account, sent as a separate context. */
  account?: Fields;
};

/** Reads the attribute of that name. */
export const from =
  <Name extends string>(name: Name) =>
  (attributes: Holding<Name>) =>
    attributes[name];

/** Fields that read the attributes of the same names. */
export const own = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, from(name)])) as { [N in Name]: ReturnType<typeof from<N>> };

const flag =
  <Name extends string>(name: Name) =>
  (attributes: Holding<Name, boolean>) =>
    attributes[name] === true;

/** Fields that are true if the attribute of the same name is, and otherwise false. */
export const flags = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, flag(name)])) as { [N in Name]: ReturnType<typeof flag<N>> };

/** The survey's version, as set when it was last started on this device. */
export const versionOf =
  <Name extends string>(name: Name) =>
  (attributes: Holding<Name, string>) =>
    (attributes as Attributes)[`${attributes[name]}_version_id`];

/** The site context for something within the screen's content. */
export const inline = <Unit extends Fields[string]>(unit_name: Unit) => ({
  unit_name,
  unit_location: 'inline',
  ...own('site_section'),
});

export type ItemIds = Holding<'reply_id' | 'comment_id'>;
/** Replies have a `comment_id` too. */
export const kindOfItem = ({ reply_id, comment_id }: ItemIds) => (reply_id ? 'reply' : comment_id ? 'comment' : 'post');

export const isText = (value: unknown): value is string => typeof value === 'string';
export const isTextOrAbsent = (value: unknown): value is string | undefined => value === undefined || isText(value);
export const isListOrAbsent = (value: unknown): value is readonly string[] | undefined =>
  value === undefined || Array.isArray(value);
