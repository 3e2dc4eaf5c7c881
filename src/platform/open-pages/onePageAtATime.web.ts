import type * as Phone from './onePageAtATime';

export const onePageAtATime: typeof Phone.onePageAtATime = async (name, work) => {
  // A page that came over plain HTTP has no locks.
  const locks = navigator.locks as LockManager | undefined;
  return locks ? locks.request(`veluno ${name}`, work) : work();
};
