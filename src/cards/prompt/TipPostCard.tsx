import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatsigGates, useGate } from '@/analytics/gates';
import { isDeepEqual } from '@/base/isDeepEqual';
import { PROMPT } from '@/data/prompt/promptDocuments';
import { cleanPromptV2, type SimplifiedPrompt } from '@/data/prompt/promptMapper';
import { useMappedQueryV2 } from '@/data/query/mappedQuery';
import type { PromptQuery } from '@/data/types';
import { Card } from '@/design/Card';
import { Opener } from '@/design/Opener';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { makeMenuAction, useSimpleActionSheet } from '@/design/useSimpleActionSheet';
import { useOnUpdatePrompt } from '../item/heldRecord';
import { useOnReply, useOnShare } from '../actions/postActions';
import { useOnLike } from '../reactions/useOnLike';
import { IconButton } from '../post/IconButton';
import { ReactionsFooterComponent } from '../post/ReactionsFooter';
import { SawEdge } from './SawEdge';

type Props = { prompt: SimplifiedPrompt; color: string };

export function useTipPostCard(prompt: SimplifiedPrompt) {
  const { onShare } = useOnShare(prompt);
  const { showSimpleActionSheet } = useSimpleActionSheet();
  const onDots = async () => {
    const actions = [makeMenuAction('Share to...', onShare), makeMenuAction('Cancel', undefined, false, true)];
    (await showSimpleActionSheet({ title: prompt.title, actions }))?.();
  };
  return { ...useOnLike(prompt), ...useOnReply(prompt), onDots };
}

export const TipPostCard = memo(function TipPostCard({ color, ...props }: Props) {
  const prompt = useOnUpdatePrompt(props.prompt);
  const { onCardPress, onDots } = useTipPostCard(prompt);
  const isPlain = useGate(StatsigGates.SimplifiedHome);
  const title = (
    <Opener onPress={onCardPress} style={styles.title}>
      <Text size={5} bold numberOfLines={2}>
        {prompt.title}
      </Text>
    </Opener>
  );
  return (
    <Opener hasButtons testID="post-card" onPress={onCardPress}>
      <Card cardBorderColorHex={color}>
        <View style={[styles.header, { backgroundColor: color }]}>
          <View style={styles.row}>
            {isPlain ? title : <Text size={1}>Quick tip</Text>}
            <IconButton
              icon="three_dots_small"
              label="Options"
              onPress={onDots}
              style={isPlain && styles.besideTitle}
            />
          </View>
          {!isPlain && title}
        </View>
        <SawEdge color={color} />
        <Text size={2} style={styles.body}>
          {prompt.body}
        </Text>
        <ReactionsFooterComponent {...prompt} />
      </Card>
    </Opener>
  );
}, isDeepEqual);

const colors: Record<string, string> = {
  primary: theme.componentCardWrapperBackgroundColorDefault,
  alt: theme.componentCardWrapperBackgroundColorMidblueLite,
};

/** `color`: a colour value, or the name of the feed's background. */
export const TipPostCardSimple = ({ prompt, color }: Props) => (
  <TipPostCard prompt={prompt} color={colors[color] ?? color} />
);

const mapPrompt = ({ data }: { data?: PromptQuery }) => data && cleanPromptV2(data.prompt);

/** Shown while a tip loads. */
const makePlaceholder = (id: string): SimplifiedPrompt => ({
  id,
  title: '',
  body: '',
  tags: [],
  numComments: 0,
  numReactions: 0,
  reaction_rollup: {},
  type: 'prompt',
});

export function TipPostCardById({ promptId, color }: { promptId: string; color: string }) {
  const { mappedData } = useMappedQueryV2(mapPrompt, PROMPT, { name: 'post', variables: { id: promptId } });
  return <TipPostCardSimple prompt={mappedData ?? makePlaceholder(promptId)} color={color} />;
}

const styles = StyleSheet.create({
  header: { gap: theme.sizeSpacer1, padding: theme.sizeSpacer4 },
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: theme.sizeSpacer3 },
  title: { flexShrink: 1 },
  besideTitle: { top: 3 },
  body: { margin: theme.sizeSpacer4 },
});
