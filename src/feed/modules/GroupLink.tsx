import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/design/Button';
import { useMergeNavigation } from '@/navigation/hooks';

export function GroupLink({ groupId, buttonType = 'Shadow' }: { groupId: string } & Pick<ButtonProps, 'buttonType'>) {
  const { navigate } = useMergeNavigation();
  return (
    <Button
      buttonText="See all conversations in this group"
      buttonType={buttonType}
      buttonSize="Small"
      buttonBackgroundColor={buttonType === 'Shadow' ? 'colorStaticPeachTint' : undefined}
      onPress={() => navigate('GroupScreen', { groupId })}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
