import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PostFilter, PostType } from '@/base/enums';
import { BottomSheet } from '@/design/BottomSheet';
import { Button } from '@/design/Button';
import { Checkbox } from '@/design/Checkbox';
import { Row } from '@/design/layout';
import { Radio } from '@/design/Radio';
import { Text } from '@/design/Text';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';
import { useFilterChoice } from './FilterHooks';

const userTypes = [
  [PostFilter.BY_EXPERT, 'Experts'],
  [PostFilter.NON_EXPERT, 'Other users'],
] as const;

const postTypes = [
  [PostType.QUESTION, 'Has a question'],
  [PostType.RECOMMENDATION, 'Needs a recommendation'],
  [PostType.VENTING, 'Needs to vent'],
  [PostType.GENERAL, 'Other'],
] as const;

export function FilterModal() {
  const { sort, onSort, isChecked, onUserType, onPostType, clearAll, onFilter } = useFilterChoice();
  return (
    <BottomSheet title="Sort & Filter" closeLabel="Close Sort and Filter Module">
      <ScrollView contentContainerStyle={styles.content}>
        <Header>Sort:</Header>
        <View role="radiogroup" aria-label="Sort">
          <Choice role="radio" title="Most recent" isOn={!sort} onPress={onSort('recent')} />
          <Choice role="radio" title="Most popular" isOn={sort} onPress={onSort('popular')} />
        </View>
        <View style={styles.line} />
        <Row style={styles.filters}>
          <Header>Filters:</Header>
          <Touchable role="button" hitSlop={12} onPress={clearAll}>
            <Text size={2} bold underline>
              Clear all
            </Text>
          </Touchable>
        </Row>
        <Subtitle>User type</Subtitle>
        {userTypes.map(([value, title]) => (
          <Choice key={value} role="checkbox" title={title} isOn={isChecked(value)} onPress={onUserType(value)} />
        ))}
        <Subtitle>Post type</Subtitle>
        {postTypes.map(([value, title]) => (
          <Choice key={value} role="checkbox" title={title} isOn={isChecked(value)} onPress={onPostType(value)} />
        ))}
      </ScrollView>
      <View style={styles.floating}>
        <Button
          buttonText="Show posts"
          buttonType="Shadow"
          buttonBackgroundColor="colorBackgroundPageCreamLite"
          onPress={onFilter}
        />
      </View>
    </BottomSheet>
  );
}

const Header = ({ children }: { children: string }) => (
  <Text role="heading" size={3} bold style={styles.header}>
    {children}
  </Text>
);

const Subtitle = ({ children }: { children: ReactNode }) => (
  <Text role="heading" size={3} bold style={styles.subtitle}>
    {children}
  </Text>
);

type ChoiceProps = { role: 'radio' | 'checkbox'; title: string; isOn: boolean; onPress: () => void };

const Choice = ({ role, title, isOn, onPress }: ChoiceProps) => (
  <Touchable
    role={role}
    aria-checked={isOn}
    accessibilityState={{ selected: isOn }}
    aria-label={title}
    onPress={onPress}
    style={styles.choice}
  >
    {role === 'radio' ? <Radio selected={isOn} /> : <Checkbox value={isOn} />}
    <Text size={3} style={styles.title}>
      {title}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: theme.sizeSpacer4, paddingBottom: 150 }, // lets the last rows scroll above the floating button
  header: { color: theme.colorForegroundSlate },
  subtitle: { marginTop: theme.sizeSpacer3 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: theme.sizeSpacer3, paddingVertical: theme.sizeSpacer2 },
  title: { flexShrink: 1, lineHeight: 29 },
  line: { height: 1, marginVertical: theme.sizeSpacer4, backgroundColor: theme.colorStaticGrey3 },
  filters: { alignItems: 'center', justifyContent: 'space-between' },
  floating: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: theme.sizeSpacer5,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
});
