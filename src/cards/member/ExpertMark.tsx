import { theme } from '@/design/theme';
import { Picture } from '@/platform/Picture';

type Props = {
  large?: boolean;
  /** For screen readers, unless the text around it says the same. */
  label?: string;
};

/** Marks an expert. */
export const ExpertMark = ({ large, label }: Props) => (
  <Picture
    {...(label ? { role: 'img', 'aria-label': label } : { 'aria-hidden': true })}
    source={require('@assets/images/mirravel_system_icons_expert_filled_in_1.png')}
    tintColor={large ? theme.colorForegroundMidblueShade : undefined} // small ones keep the picture's own blue
    resizeMode="contain"
    style={large ? { width: 20, height: 20 } : { width: 16, height: 16 }}
  />
);
