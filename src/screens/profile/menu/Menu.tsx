import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ArrowBlockLink } from '@/design/ArrowBlockLink';
import { theme } from '@/design/theme';
import { useNavigate } from '@/navigation/navigate';
import type { RouteName } from '@/navigation/routes';
import { site } from '@/services/settings';

/** A row opens a route or a page of the organisation's site, or calls `onPress`. */
export type MenuItem = Omit<ComponentProps<typeof ArrowBlockLink>, 'onPress'> & {
  route?: RouteName;
  page?: `/${string}`;
  onPress?: () => void;
};

const SIDE = 20; // of the icons

export function MenuRows({ items }: { items: readonly MenuItem[] }) {
  const navigate = useNavigate();
  return items.map(({ route, page, ...row }) => {
    const open = () => (page ? navigate('WebviewScreen', { uri: site + page }, false) : navigate(route!));
    return (
      <View key={row.text} style={styles.row}>
        <ArrowBlockLink width={SIDE} height={SIDE} onPress={open} {...row} />
      </View>
    );
  });
}

// With the row's own margin, it stands as far from the edge as the rest of the page.
const styles = StyleSheet.create({ row: { paddingHorizontal: theme.sizeSpacer2 } });
