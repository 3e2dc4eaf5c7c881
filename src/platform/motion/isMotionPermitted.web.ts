import type * as Phone from './isMotionPermitted';

/** The site's setting for motion sensors. A browser that has no such setting refuses the question. */
export const isMotionPermitted: typeof Phone.isMotionPermitted = async () => {
  const permission = await navigator.permissions?.query({ name: 'accelerometer' as PermissionName }).catch(() => {});
  return permission?.state === 'granted';
};
