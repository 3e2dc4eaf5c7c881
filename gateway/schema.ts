/** The pieces that offices describe their requests with, as JSON Schema. Fastify answers 400 to what doesn't fit. */
export type Schema = Record<string, unknown>;

/** A name, a code or what a person types into a field. */
export const shortText = { type: 'string', maxLength: 200 };
export const flag = { type: 'boolean' };
/** An ISO date, with or without a time. */
export const moment = { type: 'string', anyOf: [{ format: 'iso-date-time' }, { format: 'date' }] };

export function numberBetween(minimum: number, maximum: number): Schema {
  return { type: 'number', minimum, maximum };
}

export function oneOf(...values: string[]): Schema {
  return { type: 'string', enum: values };
}

export function listOf(items: Schema, maxItems = 100): Schema {
  return { type: 'array', items, maxItems };
}

export function record(required: Record<string, Schema>, optional: Record<string, Schema> = {}): Schema {
  return { type: 'object', required: Object.keys(required), properties: { ...required, ...optional } };
}
