import { record } from '../schema';

const token = { type: 'string', pattern: '^[A-Za-z0-9][\\w:-]{15,}$' };

/** What Firebase allows in a topic's name. */
export const topic = { type: 'string', pattern: '^[\\w.~%-]{1,900}$' };

export const device = record({ token });

export const subscription = record({ token, topic });
