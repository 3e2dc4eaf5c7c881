const slop = 10;

interface Press {
  element: Element;
  place: DOMRect;
  pointer: MouseEvent;
}

/** To a browser, letting go of something that was dragged along with the mouse is a click on it. */
export function ignoreDraggedClicks(): void {
  let press: Press | undefined;

  const start = (pointer: MouseEvent) => {
    const element = pointer.target as Element;
    press = { element, place: element.getBoundingClientRect(), pointer };
  };
  const end = (click: MouseEvent) => {
    if (press && isDragged(press, click)) {
      click.stopPropagation();
      click.preventDefault();
    }
    press = undefined;
  };

  document.addEventListener('mousedown', start, { capture: true });
  document.addEventListener('click', end, { capture: true });
}

function isDragged({ element, place, pointer }: Press, click: MouseEvent): boolean {
  const { x, y } = element.getBoundingClientRect();
  const elementWay = Math.hypot(x - place.x, y - place.y);
  const pointerWay = Math.hypot(click.clientX - pointer.clientX, click.clientY - pointer.clientY);
  return element.isConnected && elementWay > slop && pointerWay > slop;
}
