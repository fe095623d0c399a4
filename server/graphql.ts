/*
 * Builds the executable schema from the type definitions and the resolver maps, and answers
 * GraphQL requests with it. Requests go through the Yoga server, which parses the body and hands
 * the caller's context to the resolvers. The schema is also exported by itself, so that feeds can
 * run queries without an HTTP request.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createSchema, createYoga } from 'graphql-yoga';
import type { Context } from './community';
import { article } from './resolvers/article';
import { comment } from './resolvers/comment';
import { feed } from './resolvers/feed';
import { group } from './resolvers/group';
import { notification } from './resolvers/notification';
import { onboarding } from './resolvers/onboarding';
import { poll } from './resolvers/poll';
import { post } from './resolvers/post';
import { preview } from './resolvers/preview';
import { reaction } from './resolvers/reaction';
import { resource } from './resolvers/resource';
import { search } from './resolvers/search';
import { tip } from './resolvers/tip';
import { topic } from './resolvers/topic';
import { user } from './resolvers/user';

/** The same member record serves as `User` and as `UserPublicProfile`. */
const memberIs = (name: string) => ({ __resolveType: (one: { __typename?: string }) => one.__typename ?? name });

export const schema = createSchema<Context>({
  typeDefs: readFileSync(join(__dirname, 'schema.graphql'), 'utf8'),
  resolvers: [
    { TaggedObject: memberIs('UserPublicProfile'), TagSearchItem: memberIs('User') },
    article,
    comment,
    feed,
    group,
    notification,
    onboarding,
    poll,
    post,
    preview,
    reaction,
    resource,
    search,
    tip,
    topic,
    user,
  ],
});

/**
 * The endpoint `*` accepts any path, so the placeholder address used below reaches it.
 */
const yoga = createYoga<Context>({
  schema,
  graphqlEndpoint: '*',
  graphiql: false,
  landingPage: false,
  cors: false,
  logging: 'error',
});

type Operation = { type: string; body: Uint8Array<ArrayBuffer> };

/** Errors have status 200, as from the organisation's server. */
export async function graphql({ type, body }: Operation, context: Context) {
  // Accepting plain `application/json` is what makes Yoga send GraphQL errors with status 200. The
  // content type is passed on as received, since a multipart body cannot be read without its
  // boundary.
  const headers = { 'content-type': type, accept: 'application/json' };
  const answer = await yoga.fetch('http://localhost/', { method: 'POST', headers, body }, context);
  return { status: answer.status, body: await answer.text() };
}
