import { Picture } from '@/platform/Picture';

/** Marks an expert. Hidden from screen readers, since the text around it says the same. */
export const ExpertMark = ({ size = 16, tint }: { size?: number; tint?: string }) => (
  <Picture
    aria-hidden
    source={require('@assets/images/mirravel_system_icons_expert_filled_in_1.png')}
    tintColor={tint}
    resizeMode="contain"
    style={{ width: size, height: size }}
  />
);
