import { theme } from '@/design/theme';
import { Picture } from '@/platform/Picture';

/** Marks an expert. Hidden from screen readers, since the text around it says the same. */
export const ExpertMark = ({ large }: { large?: boolean }) => (
  <Picture
    aria-hidden
    source={require('@assets/images/mirravel_system_icons_expert_filled_in_1.png')}
    tintColor={large ? theme.colorForegroundMidblueShade : undefined} // small ones keep the picture's own blue
    resizeMode="contain"
    style={large ? { width: 20, height: 20 } : { width: 16, height: 16 }}
  />
);
