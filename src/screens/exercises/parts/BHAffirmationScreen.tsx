import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import type { BHSurveyKey } from '@/base/enums';
import type { EIcon } from '@/design/assets';
import { AssetPNG } from '@/design/Icon';
import { Spoken } from '@/design/Spoken';
import { BodyF6, HeaderF8 } from '@/design/textStyles';
import { theme } from '@/design/theme';

type Page = {
  /** The exercise's name in events, such as "stay_calm". */
  pageScreenName: string;
  surveyId: BHSurveyKey;
};

/** Records each time that the member sees the affirmation. */
function useBHAffirmationScreen(page: Page) {
  const { record } = useRecord();
  const [{ pageScreenName, surveyId }] = useState(page);
  useFocusEffect(
    useCallback(
      () =>
        record({
          event_type: MirravelEvents.BHImpression,
          page_screenname: `${pageScreenName}_affirmation`,
          survey_id: surveyId,
        }),
      [record, pageScreenName, surveyId],
    ),
  );
}

/** Shows praise while a finished log is sent. */
export function BHAffirmationScreen({
  header,
  text,
  image = 'affirmation_hands',
  ...page
}: Page & { header: string; text: string; image?: EIcon }) {
  useBHAffirmationScreen(page);
  const { width, height } = useWindowDimensions();
  const side = Math.min(width, height / 2);
  return (
    <View style={styles.screen}>
      <AssetPNG name={image} width={side} height={side} />
      <Spoken text={`${header} ${text}`} style={styles.texts}>
        <HeaderF8 style={styles.centred}>{header}</HeaderF8>
        <BodyF6 style={styles.centred}>{text}</BodyF6>
      </Spoken>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 32,
    backgroundColor: theme.colorBackgroundLiteCreamLite,
  },
  texts: { gap: 20, marginHorizontal: 32 },
  centred: { textAlign: 'center' },
});
