import { memo } from 'react';
import { isDeepEqual } from '@/base/isDeepEqual';
import { RemotePicture } from '@/platform/RemotePicture';

/** Callers may build a new style at each draw: an equal one draws nothing anew. */
export const MemoizedFastImage = memo(RemotePicture, isDeepEqual);
