/** In the order in which the settings offer them. */
export const widgetNames = ['route', 'saldochecker', 'halte', 'nearbyStops', 'ferry'] as const;

export type WidgetName = (typeof widgetNames)[number];
