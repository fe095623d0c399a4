import { StyleSheet, View } from 'react-native';
import { HiddenTitle } from '@/design/HiddenTitle';
import { Icon } from '@/design/Icon';
import { makeLook } from '@/design/Text';
import { theme } from '@/design/theme';
import { TextInput } from '@/platform/TextInput';
import { BarButton, BUTTON_MARGIN } from './BarButton';
import { BarRow } from './BarRow';
import { useBackButton } from './useBackButton';
import { useSearchNavbar } from './useSearchNavbar';

const PLACEHOLDER = 'What are you looking for?';

/** The search screen's bar. The results follow what is submitted, not what is being typed. */
export function SearchNavbar() {
  const { search, setSearch, onBack, ...rest } = useSearchNavbar();
  useBackButton(onBack);
  return (
    <BarRow>
      <HiddenTitle>Search</HiddenTitle>
      <BarButton icon="back_arrow" onPress={onBack} />
      <View style={styles.bubble}>
        <View style={styles.icon}>
          <Icon icon_style="search" width={20} height={20} tint={theme.colorStaticGrey3} />
        </View>
        <TextInput
          {...rest}
          aria-label={PLACEHOLDER}
          placeholder={PLACEHOLDER}
          placeholderTextColor={theme.colorStaticGrey4}
          value={search}
          onChangeText={setSearch}
          returnKeyType="search"
          clearButtonMode="always"
          allowFontScaling={false}
          style={styles.field}
        />
      </View>
    </BarRow>
  );
}

const styles = StyleSheet.create({
  bubble: { flex: 1, marginRight: BUTTON_MARGIN },
  icon: { position: 'absolute', zIndex: 1, left: 11, top: 10, pointerEvents: 'none' },
  field: {
    ...makeLook(2, false, { lineHeight: 18, color: theme.colorStaticDarkblue }),
    height: 40,
    paddingVertical: 0,
    paddingLeft: 40,
    paddingRight: 10,
    borderRadius: 20,
    borderWidth: theme.componentInputBorderWidth,
    borderColor: theme.colorStaticGrey3,
    backgroundColor: theme.componentInputBackgroundColor,
  },
});
