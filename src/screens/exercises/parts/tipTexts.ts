import type { BHTipKey } from '@/base/enums';
import { AppCloudConfigurations } from '@/services/configuration';
import tips from './tips.json';

type TipText = {
  header: string;
  /** The text between "<link>" and "</link>" opens `link`. */
  body: string;
  link?: string;
};

const site = AppCloudConfigurations.prod.sharingBaseUrl;

/** The server sends only the tips' keys: their texts are here. */
export const bhTipTextMap = Object.fromEntries(
  Object.entries<TipText>(tips).map(([key, { link, ...text }]) => [key, { ...text, link: link && site + link }]),
) as Record<BHTipKey, TipText>;
