/** The schemas that the collector checks events and contexts against. */
export const MirravelAnalyticsSchemas = {
  Engagement: 'iglu:org.mirravel/engagement/jsonschema/1-0-16',
  Account: 'iglu:org.mirravel/account/jsonschema/1-0-8',
  Navigation: 'iglu:org.mirravel/navigation/jsonschema/1-0-10',
  AB: 'iglu:org.mirravel/ab_testing/jsonschema/1-0-0',
  SiteContext: 'iglu:org.mirravel/site/jsonschema/1-0-8',
  EmailContext: 'iglu:org.mirravel/account/jsonschema/1-0-4',
  ApplicationError: 'iglu:com.snowplowanalytics.snowplow/application_error/jsonschema/1-0-1',
} as const;
