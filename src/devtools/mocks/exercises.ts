/*
 * Answers queries that are backed by REST by calling the server's route code directly, without a
 * network. The query becomes an address and a method through readRest, exercisesAt computes the
 * response, and toData turns its body into the query's data.
 */
import type { DocumentNode } from 'graphql';
import { readRest, restTypes } from '@/services/graphql/rest-link';
import { giveLogs } from '../../../server/exercises/logs';
import { exercisesAt } from '../../../server/exercises/routes';
import { surveys } from '../../../server/exercises/surveys';
import { savedTipsOf } from '../../../server/exercises/tips';
import { worldOf } from '../../../server/world';
import { STORY_TIME } from './community';

const origin = ''; // pictures load from the app's own origin

function makeContext() {
  const world = worldOf('stories');
  const context = { world, me: world.members.get('maya')!, origin };
  // A world that already holds responses is left as it is, so repeated queries don't add the logs
  // again.
  if (!world.responses.size) {
    giveLogs(context, Object.fromEntries(Object.keys(surveys).map((key) => [key, 3])), STORY_TIME.getTime());
    for (const tip of [1, 2, 3, 4, 5]) savedTipsOf(context).set(tip, []);
  }
  return context;
}

/** Runs the local server's own code for the exercises within the app. */
export function answerFromExercises(query: DocumentNode, variables: Record<string, unknown>) {
  const { address, method, toData } = readRest(query, variables, restTypes)!;
  // "/a?b=1" is split into "/a" and "b=1". Without a question mark search is undefined, which
  // gives empty parameters.
  const [path = '', search] = address.split('?');
  const context = makeContext();
  const call = { method, path, query: new URLSearchParams(search), headers: {}, body: new Uint8Array(), ...context };
  return toData(exercisesAt(call, context).body);
}
