import type { MirravelAnalyticsSchemas } from './schemas';

/** What an attribute of an event may hold. */
type Value = string | number | boolean | null | readonly string[];
type Holding<Name extends string, Kind = Value> = { readonly [N in Name]?: Kind };
export type Attributes = Readonly<Record<string, unknown>>;

/** Fields to send, each with its source: a fixed value, or a function whose parameter tells which attributes it reads. */
export type Fields = Readonly<Record<string, string | boolean | ((attributes: never) => unknown)>>;

/** How the collector gets one kind of event. Attributes that no field reads are never sent. */
export type AnalyticsEventHandler = {
  schema: keyof typeof MirravelAnalyticsSchemas;
  /** What must hold of the attributes; otherwise the event is withheld. */
  needs?: Readonly<Record<string, (value: unknown) => boolean>>;
  /** The event's own fields. Its `event_type` is its name, unless given here. */
  data: Fields;
  /** The place in the app where it happened. */
  site?: Fields;
  /** The member's account, sent along as a context of its own. */
  account?: Fields;
};

/** Takes the attribute of that name. */
export const from =
  <Name extends string>(name: Name) =>
  (attributes: Holding<Name>) =>
    attributes[name];

/** Fields that take the attributes of their own names. */
export const own = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, from(name)])) as { [N in Name]: ReturnType<typeof from<N>> };

const flag =
  <Name extends string>(name: Name) =>
  (attributes: Holding<Name, boolean>) =>
    attributes[name] === true;

/** Fields of their own names that are always sent: true, or false for anything else. */
export const flags = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, flag(name)])) as { [N in Name]: ReturnType<typeof flag<N>> };

/** The version of the survey that the attribute names, as last started on this device. */
export const versionOf =
  <Name extends string>(name: Name) =>
  (attributes: Holding<Name, string>) =>
    (attributes as Attributes)[`${attributes[name]}_version_id`];

/** The site context of a unit that sits among the screen's content. */
export const inline = <Unit extends Fields[string]>(unit_name: Unit) => ({
  unit_name,
  unit_location: 'inline',
  ...own('site_section'),
});

export type ItemIds = Holding<'reply_id' | 'comment_id'>;
/** A reply comes with the id of its comment too. */
export const kindOfItem = ({ reply_id, comment_id }: ItemIds) => (reply_id ? 'reply' : comment_id ? 'comment' : 'post');

export const isText = (value: unknown): value is string => typeof value === 'string';
export const isTextOrAbsent = (value: unknown): value is string | undefined => value === undefined || isText(value);
export const isListOrAbsent = (value: unknown): value is readonly string[] | undefined =>
  value === undefined || Array.isArray(value);
