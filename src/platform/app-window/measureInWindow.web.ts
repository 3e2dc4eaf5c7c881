import type * as Phone from './measureInWindow';

export const measureInWindow: typeof Phone.measureInWindow = (view, onMeasured) => {
  const column = document.body.getBoundingClientRect();
  view.measureInWindow((left, top, width, height) => onMeasured({ top, left: left - column.left, width, height }));
};
