import type { Node, Yoga } from 'yoga-layout/load';
import type { PlainStyle } from './PlainView';

/** Tells the layout engine a view's style. Its constants are named after the styles' values: ALIGN_FLEX_START. */
export function applyStyle(node: Node, style: PlainStyle, yoga: Yoga): void {
  const constant = (group: string, value: string): never => {
    const name = value.replace(/^(start|end)$/, 'flex-$1').replaceAll('-', '_');
    return (yoga as never)[`${group}_${name.toUpperCase()}`];
  };
  const edge = (side: string) => constant('EDGE', side === '' ? 'all' : (logicalSides[side] ?? side));

  const setters: Record<string, (value: never) => void> = {
    flexDirection: (value) => node.setFlexDirection(constant('FLEX_DIRECTION', value)),
    flexWrap: (value) => node.setFlexWrap(value === 'nowrap' ? yoga.WRAP_NO_WRAP : constant('WRAP', value)),
    justifyContent: (value) => node.setJustifyContent(constant('JUSTIFY', value)),
    alignItems: (value) => node.setAlignItems(constant('ALIGN', value)),
    alignSelf: (value) => node.setAlignSelf(constant('ALIGN', value)),
    alignContent: (value) => node.setAlignContent(constant('ALIGN', value)),
    position: (value) => node.setPositionType(constant('POSITION_TYPE', value)),
    display: (value) => node.setDisplay(constant('DISPLAY', value)),
    overflow: (value) => node.setOverflow(constant('OVERFLOW', value)),
    boxSizing: (value) => node.setBoxSizing(constant('BOX_SIZING', value)),
    aspectRatio: (value) => node.setAspectRatio(toRatio(value)),
    gap: (value) => node.setGap(yoga.GUTTER_ALL, value),
    rowGap: (value) => node.setGap(yoga.GUTTER_ROW, value),
    columnGap: (value) => node.setGap(yoga.GUTTER_COLUMN, value),
    // The engine's own `flex`: React Native's doesn't shrink as three single settings would.
    flex: (value) => node.setFlex(value),
    flexGrow: (value) => node.setFlexGrow(value),
    flexShrink: (value) => node.setFlexShrink(value),
    flexBasis: (value) => node.setFlexBasis(value),
    width: (value) => node.setWidth(value),
    height: (value) => node.setHeight(value),
    minWidth: (value) => node.setMinWidth(value),
    minHeight: (value) => node.setMinHeight(value),
    maxWidth: (value) => node.setMaxWidth(value),
    maxHeight: (value) => node.setMaxHeight(value),
  };

  for (const [name, value] of Object.entries(style) as [string, never][]) {
    if (value === undefined || value === null || typeof value === 'object') continue;
    const [, kind, side = ''] = /^(margin|padding|border|inset)(.*)$/.exec(name) ?? [];
    if (setters[name]) setters[name](value);
    else if (kind === 'margin') node.setMargin(edge(side), value);
    else if (kind === 'padding') node.setPadding(edge(side), value);
    else if (kind === 'inset') node.setPosition(edge(side), value);
    else if (kind === 'border' && side.endsWith('Width')) node.setBorder(edge(side.slice(0, -5)), value);
    else if (/^(top|bottom|left|right|start|end)$/.test(name)) node.setPosition(edge(name), value);
  }
}

const logicalSides: Record<string, string> = {
  Inline: 'Horizontal',
  Block: 'Vertical',
  BlockStart: 'Top',
  BlockEnd: 'Bottom',
  InlineStart: 'Start',
  InlineEnd: 'End',
};

function toRatio(value: number | string): number {
  const [width, height = 1] = String(value).split('/').map(Number) as [number, number?];
  return width / height;
}
