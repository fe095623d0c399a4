import { StyleSheet, View } from 'react-native';
import { Text } from './Text';
import { theme } from './theme';
import { Touchable } from './Touchable';

type Props<Name> = {
  /** `count`: undefined until it is known. */
  tabs: readonly { name: Name; title: string; count?: number | string }[];
  selected: Name;
  onPress: (name: Name) => void;
};

/** Tabs that show how many entries each list has. */
export const CountedTabs = <Name extends string | number>({ tabs, selected, onPress }: Props<Name>) => (
  <View role="tablist" style={styles.row}>
    {tabs.map(({ name, title, count }) => {
      const isSelected = name === selected;
      return (
        <Touchable
          key={name}
          role="tab"
          aria-selected={isSelected}
          aria-label={count === undefined ? title : `${title} ${count} results`}
          onPress={() => onPress(name)}
          style={styles.tab}
        >
          <Text size={4} bold={isSelected}>
            {title}{' '}
            {count !== undefined && (
              <Text size={2} bold={isSelected}>
                ({count})
              </Text>
            )}
          </Text>
          {isSelected && <View style={styles.bar} />}
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: theme.sizeSpacer4 },
  tab: { paddingVertical: theme.sizeSpacer3 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: theme.sizeSpacer1,
    height: 4,
    backgroundColor: theme.colorStaticScarlet,
  },
});
