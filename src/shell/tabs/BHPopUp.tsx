import { useEffect } from 'react';
import { Modal, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IntroducingExercises } from '@/cards/exercise/IntroducingExercises';
import { Icon } from '@/design/Icon';
import { BodyF4 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useIsReducedMotionEnabled } from '@/design/useIsReducedMotionEnabled';
import { useNavigate } from '@/navigation/navigate';
import { getIconFromRoute, getNameFromRoute, MainTabSNEnum } from '@/navigation/routes';
import { useOverlay } from '@/platform/overlay';
import { usePersistedAction } from '@/store/persisted/persisted';
import { barRoom } from './TabBar';
import { TabBarIcon, TabBarLabel } from './TabBarItem';

type Props = { isVisible: boolean; setIsVisible: (isVisible: boolean) => void };

const { HomeStack, BehavioralHealthStack, ResourcesStack, ProfileStack } = MainTabSNEnum;

/** Points to the new exercises tab, once. The tab bar stays usable. */
export function BHPopUp({ isVisible, setIsVisible }: Props) {
  const navigate = useNavigate();
  const isStill = useIsReducedMotionEnabled();
  const insets = useSafeAreaInsets();
  const setSeenExercisesPopUp = usePersistedAction('setSeenExercisesPopUp');
  useEffect(() => {
    if (isVisible) setSeenExercisesPopUp(true);
  }, [isVisible, setSeenExercisesPopUp]);

  const onPressAway = () => setIsVisible(false);
  useOverlay(isVisible, onPressAway);
  const onPressEngage = (tab: string) => {
    setIsVisible(false);
    navigate(tab);
  };
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={isVisible}
      animationType={isStill ? 'none' : 'fade'}
      onRequestClose={onPressAway}
    >
      <View style={styles.dimmed}>
        <Pressable accessible={false} tabIndex={-1} onPress={onPressAway} style={StyleSheet.absoluteFill} />
        <Icon icon_style="tool_tip" width="100%" height="auto" style={styles.picture} />
        <View>
          <Touchable
            role="link"
            activeOpacity={0.8}
            onPress={() => onPressEngage(BehavioralHealthStack)}
            style={styles.card}
          >
            <IntroducingExercises />
            <BodyF4>
              Explore a collection of parenting exercises to help your child have fewer outbursts and meltdowns.
            </BodyF4>
          </Touchable>
          <Touchable role="button" aria-label="Close" hitSlop={20} onPress={onPressAway} style={styles.close}>
            <Icon icon_style="close" width={20} height={20} tint={theme.colorForegroundDarkblue} />
          </Touchable>
        </View>
      </View>
      <View style={[styles.bar, barRoom(insets)]}>
        {[HomeStack, BehavioralHealthStack, ResourcesStack, ProfileStack].map((tab) => (
          <Pressable
            key={tab}
            role="button"
            aria-label={tab === BehavioralHealthStack ? undefined : getNameFromRoute(tab)}
            onPress={() => onPressEngage(tab)}
            style={styles.slot}
          >
            {tab === BehavioralHealthStack && (
              <View style={styles.pill}>
                <TabBarIcon highlight focused={false} icon={getIconFromRoute(tab)} />
                <TabBarLabel highlight tabName={getNameFromRoute(tab)} />
              </View>
            )}
          </Pressable>
        ))}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dimmed: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.75)' },
  picture: { aspectRatio: 1.3, marginBottom: -20 },
  card: {
    gap: theme.sizeSpacer3,
    padding: 32,
    borderRadius: 20,
    backgroundColor: theme.colorBackgroundLiteCreamLite,
  },
  close: { position: 'absolute', top: 18, right: 18, padding: 2 },
  bar: { flexDirection: 'row' },
  slot: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pill: {
    width: 92,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: theme.colorForegroundDarkblue,
  },
});
