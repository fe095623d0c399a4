import { Image, type ImageProps } from 'expo-image';
import { memo } from 'react';
import { isDeepEqual } from '@/base/isDeepEqual';

/** A picture from the web, cached. Callers may build a new source or style at each draw: equal ones draw nothing anew. */
export const MemoizedFastImage = memo(function MemoizedFastImage({ alt = '', ...rest }: ImageProps) {
  return <Image accessibilityLabel={alt} {...rest} />; // without a label, a browser reads out the file's name
}, isDeepEqual);
