import { memo } from 'react';
import { isDeepEqual } from '@/base/isDeepEqual';
import { RemotePicture } from '@/platform/RemotePicture';

/** Compares deeply, since callers pass a new style object at each render. */
export const MemoizedFastImage = memo(RemotePicture, isDeepEqual);
