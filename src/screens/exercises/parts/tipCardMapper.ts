import type { BHQuestionKey, BHTipKey } from '@/base/enums';
import type { TBHTip } from '@/data/tip/tipMapper';
import { theme } from '@/design/theme';
import { bhTipTextMap } from './tipTexts';

/** Why a tip was picked. */
export type TBHTipWhy = {
  question_key: BHQuestionKey;
  /** The headline above the tip. */
  response: string;
  step_text?: string;
  /** The name of a drawing in `EmojiArt`. */
  emoji?: string;
};
export type TipWhyMapper = (question_key: BHQuestionKey, response: string) => TBHTipWhy | undefined;

type Reason = { question_key?: BHQuestionKey; response?: string };
type Tip = Omit<TBHTip, 'saved'> & { saved?: boolean | null; why?: readonly Reason[] };

export type TBHTipCard = {
  id: number;
  key: BHTipKey;
  why?: TBHTipWhy;
  header: string;
  body: string;
  link?: string;
  saved: boolean;
  color: string;
};

const colors = [
  theme.colorStaticMidblueLite,
  theme.colorBackgroundLowScarletLite,
  theme.colorStaticOchre,
  theme.colorStaticOchreTint,
];

/** The contents of a tip's card. `tipWhyMapper` words the first reason, if the screen has text for it. */
export function tipMapper({ id, tip_key, saved, why }: Tip, tipWhyMapper?: TipWhyMapper): TBHTipCard {
  const text = Object.hasOwn(bhTipTextMap, tip_key) ? bhTipTextMap[tip_key] : undefined;
  const { question_key, response } = why?.[0] ?? {};
  return {
    id,
    key: tip_key,
    why: question_key && response ? tipWhyMapper?.(question_key, response) : undefined,
    header: text?.header ?? '',
    body: text?.body ?? '',
    link: text?.link,
    saved: saved ?? false,
    color: colors[id % colors.length]!, // a tip has the same colour everywhere
  };
}

/** Splits a tip's text at its link. */
export function splitTextLink(body: string) {
  const [body1 = '', linkText, body2] = body.split(/<\/?link>/);
  return { body1, linkText, body2 };
}
