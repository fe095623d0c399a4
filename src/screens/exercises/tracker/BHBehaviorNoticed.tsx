import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { boxShadow } from '@/design/boxShadow';
import { Caret } from '@/design/Icon';
import { BodyF3, HeaderF5 } from '@/design/textStyles';
import { theme } from '@/design/theme';
import { Touchable } from '@/design/Touchable';

/** A text that opens and closes below its title. */
export function BHBehaviorNoticed({ text, expand = false }: { text: string; expand?: boolean }) {
  const [open, setOpen] = useState(expand);
  return (
    <View style={styles.box}>
      <Touchable role="button" aria-expanded={open} onPress={() => setOpen(!open)} style={styles.head}>
        <HeaderF5 role="none" style={styles.title}>
          The behavior you noticed
        </HeaderF5>
        <Caret isOpen={open} tint={theme.colorBackgroundHighDarkblue} />
      </Touchable>
      {open && <BodyF3 style={styles.text}>{text}</BodyF3>}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: theme.sizeSpacer4,
    borderRadius: 4,
    backgroundColor: theme.colorForegroundOchreTint,
    boxShadow: boxShadow(0, 4, 8, theme.colorStaticBlack, 0.1),
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.sizeSpacer3,
    paddingVertical: 31,
    paddingHorizontal: 32,
  },
  title: { flexShrink: 1, textAlign: 'left' },
  text: { marginTop: -18, paddingHorizontal: 32, paddingBottom: 32 },
});
