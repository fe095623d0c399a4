/*
 * Shows the result of the onboarding: how many groups, experts and members the user was connected
 * to, with the groups as a list. The data comes from the onboarding store; until it is there, an
 * activity indicator stands in. The button records a click and then resets the navigation to the
 * main stack, through the same leave action and inert back button that the waiting screen uses.
 */
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { MirravelEvents } from '@/analytics/events';
import { useRecord } from '@/analytics/record';
import { TopicGroupCell } from '@/cards/group/TopicGroupCell';
import { AuthTop } from '@/design/AuthTop';
import { Button } from '@/design/Button';
import { Safe } from '@/design/layout';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { useBackButton } from '@/headers/useBackButton';
import type { SuccessfulConnections } from '@/store/newOnboarding/newOnboarding';
import { useASelector } from '@/store/useASelector';
import { leave, stay } from './FindingConnectionsScreen';

/**
 * Sent as both unit_location and page_screenname, so a change here alters both analytics fields.
 */
const SCREEN = 'successful_connections_screen';

function useSuccessfulConnections() {
  const { dispatch } = useNavigation();
  const { record } = useRecord();
  // The answers were submitted before this screen, so back must not return to the steps.
  useBackButton(stay);
  return {
    successfulConnections: useASelector(({ newOnboarding }) => newOnboarding.successfulConnections),
    onPress() {
      record({
        event_type: MirravelEvents.Click,
        button_name: 'Continue to Joriva',
        unit_location: SCREEN,
        page_screenname: SCREEN,
      });
      // Comes after the record call, since this replaces the routes and takes the screen away.
      dispatch(leave);
    },
  };
}

/**
 * Joins the store to the presentational component below, which gets all its data through props and
 * can be rendered without the store.
 */
export function SuccessfulConnectionsScreen() {
  const { successfulConnections, onPress } = useSuccessfulConnections();
  if (!successfulConnections) return <ActivityIndicator />;
  return <SuccessfulConnectionsComponent {...successfulConnections} onPress={onPress} />;
}

/** Shortens thousands: "2K". */
const shorten = (members: string) => (Number(members) >= 1000 ? `${Math.floor(Number(members) / 1000)}K` : members);

/**
 * The heading and counts are the list's header, so they scroll away with the groups, while the
 * footer with the button sits outside the list and stays in view. members arrives as a string and
 * is rounded down: '2999' becomes '2K', '999' stays as it is, and a string that isn't a number
 * compares as NaN and is shown unchanged. Safe leaves out the top edge, so this page adds no top
 * inset of its own.
 */
export const SuccessfulConnectionsComponent = ({
  data,
  groups,
  experts,
  members,
  onPress,
}: SuccessfulConnections & { onPress: () => void }) => (
  <Safe edges={['left', 'right', 'bottom']} style={styles.page}>
    <FlatList
      data={data}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        <>
          <AuthTop
            title="Success!"
            titleFontSize={6}
            titleLineHeight={31}
            text={`We’ve connected you to ${groups} discussion groups, ${experts} experts, and over ${shorten(members)} members. You can update your connections at any time in your settings.`}
          />
          <Text role="heading" size={7} bold style={styles.title}>
            Your groups
          </Text>
        </>
      }
      renderItem={({ item }) => (
        <View style={styles.group}>
          <TopicGroupCell
            id={item.id}
            name={item.name}
            image={item.thumbnail_img}
            expertDisplayName={item.expert_display_name}
            expertSubtitle={item.expert_subtitle}
            isOnboarding
          />
        </View>
      )}
    />
    <View style={styles.footer}>
      <Button
        buttonText="Continue to Joriva"
        buttonSize="Small"
        buttonType="Shadow"
        buttonBackgroundColor="colorBackgroundPagePeachTint"
        onPress={onPress}
      />
    </View>
  </Safe>
);

/**
 * The footer has its own background and a top border to set it off from the groups scrolling above
 * it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: theme.colorBackgroundHighPeachTint },
  title: { marginHorizontal: theme.sizeSpacer5, marginBottom: theme.sizeSpacer4 },
  group: { paddingHorizontal: theme.sizeSpacer3 }, // with the row's own, in line with the title
  footer: {
    alignItems: 'center',
    paddingVertical: theme.sizeSpacer4,
    borderTopWidth: 1,
    borderColor: theme.colorForegroundAccentHi,
    backgroundColor: theme.colorBackgroundPagePeachTint,
  },
});
