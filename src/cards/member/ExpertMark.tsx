import { Image } from 'react-native';

/** Stands beside what experts say. The words around it name them as experts to screen readers. */
export const ExpertMark = ({ size = 16, tint }: { size?: number; tint?: string }) => (
  <Image
    aria-hidden
    alt=""
    source={require('@assets/images/mirravel_system_icons_expert_filled_in_1.png')}
    tintColor={tint}
    style={{ width: size, height: size }}
  />
);
