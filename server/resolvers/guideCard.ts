/*
 * Turns the guides of the content file into feed cards with a link, a picture and colours that
 * repeat after three cards.
 */
import guides from '../content/guides.json';
import type { Context } from '../community';

const colours = [
  ['#fed1c8', '#ef563c'],
  ['#d0ecf0', '#317a91'],
  ['#f2e3bd', '#c99a3f'],
];
/**
 * A full stop inside a number does not end the sentence: "Takes 1.5 hours. Then rest." gives
 * "Takes 1.5 hours." The text must contain such an ending, or the match is null and this throws.
 */
const firstSentence = (text: string) => /^.*?[.!?](?=\s|$)/.exec(text)![0];

/** The cards on the home feeds that open guides; those on the member's topics come first. */
export function guideCards({ me, origin }: Context) {
  // Guides write topics with spaces, members follow ids with hyphens.
  const fits = ({ topic }: { topic: string }) => me.topics.has(topic.replaceAll(' ', '-'));
  return [...guides.filter(fits), ...guides.filter((guide) => !fits(guide))].map(
    ({ id, title, description, topic, picture }, place) => ({
      __typename: 'JorivaGuide101',
      id: `guide-card-${id}`,
      title: `${title} 101`,
      description: firstSentence(description),
      cta: 'Read the guide',
      link: `${origin}/community-app/resources/guide/${topic.replaceAll(' ', '-')}`,
      svgUrl: `${origin}/pictures/${picture}_tile.svg`,
      backgroundColor: colours[place % 3]![0],
      borderColor: colours[place % 3]![1],
    }),
  );
}
