/*
 * Assembles the cards of the exercises home in a fixed order, leaving out those with nothing to
 * show. Exercises are split by whether they have a last response. With none used, all of them go
 * into WELCOME; otherwise the used ones go into WELCOME_BACK and the rest, if there are any, into
 * MORE_THINGS_TO_TRY.
 */
import content from '../content/exercises-feed.json';
import type { Context } from '../community';
import { timestampOf } from './summary';
import { exercisesOf, savedTipsOf, shownTip } from './tips';

export function exercisesFeed(context: Context) {
  const exercises = exercisesOf(context);
  const used = exercises.flatMap(({ key, last }) =>
    last ? [{ module_key: key, response_timestamp: timestampOf(last) }] : [],
  );
  const others = exercises.flatMap(({ key, last }) => (last ? [] : [{ module_key: key, response_timestamp: null }]));
  // Map keys come in the order of saving, so reversing puts the tip saved last on top.
  const saved = [...savedTipsOf(context).keys()].reverse();
  const { group_id } = content.COMMUNITY_SUPPORT;
  // The group may be missing from the world, and then its card is left out.
  const group = context.world.groups.get(group_id);
  return {
    items: [
      ...(used.length ? [{ type: 'WELCOME_BACK', modules: used }] : [{ type: 'WELCOME', modules: others }]),
      ...(saved.length ? [{ type: 'SAVED_TIPS', items: saved.map((id) => shownTip(context, id)) }] : []),
      ...(used.length && others.length ? [{ type: 'MORE_THINGS_TO_TRY', modules: others }] : []),
      ...(group
        ? [
            {
              type: 'COMMUNITY_SUPPORT',
              group_id,
              group: {
                color: group.color,
                name: group.name,
                num_members: group.members.size,
                tile_img: `${context.origin}/pictures/${group.picture}_tile.svg`,
              },
            },
          ]
        : []),
      { type: 'COMING_SOON', feature_key: 'HABIT_BUILDER' },
      { type: 'MEET_EXPERTS' },
      { type: 'FEEDBACK' },
    ],
  };
}
