import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOADING_FAILED } from '@/base/failures';
import { Button } from './Button';
import { SpokenText } from './Spoken';
import { theme } from './theme';

type Props = {
  /** Without it, says that loading has failed. */
  text?: string;
  onRetry?: () => void;
  children?: ReactNode;
};

/** Takes the place of a list that is empty or failed to load. */
export const NothingHere = ({ text = LOADING_FAILED, onRetry, children }: Props) => (
  <View style={styles.place}>
    <SpokenText size={3} alignment="center">
      {text}
    </SpokenText>
    {onRetry && (
      <Button
        buttonText="Try again"
        buttonType="Shadow"
        buttonBackgroundColor="colorBackgroundPageCreamLite"
        onPress={onRetry}
      />
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: theme.sizeSpacer4, padding: theme.sizeSpacer5 },
});
