/*
 * Shows a form for writing a push message and hands what is posted to PushServer.send. Both routes
 * end in sendForm, which draws the page from the topics known at that moment; after a post it also
 * tells how many devices were addressed. The keys of one table serve as the choices in the form,
 * as the values the schema accepts and as the way to the data sent along.
 */
import type { FastifyReply } from 'fastify';
import type { Office } from '../office';
import { oneOf, record, shortText } from '../schema';
import { html } from '../web/html';
import { sendPage } from '../web/sendPage';
import { PushServer } from './PushServer';
import { topic } from './pushSchemas';

const kinds = {
  'Route alert, unplanned': { type: 'Pingel', disruptionCategory: 'ongepland' },
  'Route alert, planned': { type: 'Pingel', disruptionCategory: 'gepland' },
  'Travel costs': { type: 'FlexNotificatie' },
};

interface Form {
  topic: string;
  kind: keyof typeof kinds;
  title: string;
  body: string;
}

/**
 * Since kind must be one of the table's keys, the lookup with form.kind below finds an entry.
 */
const body = record({ topic, kind: oneOf(...Object.keys(kinds)), title: shortText, body: shortText });

/** Sends a push message by hand. */
export const sendMessagePage: Office = (routes, { resolve }) => {
  const server = resolve(PushServer);

  routes.get('/push', async (_, reply) => sendForm(reply, server.topics()));

  routes.post<{ Body: Form }>('/push', { schema: { body } }, async ({ body: form }, reply) => {
    const notification = { title: form.title, body: form.body };
    // The number counts devices that have the topic, including those with no page listening, for
    // which the message waits.
    const devices = server.send(form.topic, { notification, data: kinds[form.kind] });
    return sendForm(reply, server.topics(), `Sent to ${devices} ${devices === 1 ? 'device' : 'devices'}.`);
  });
};

/**
 * Without an outcome, as on a GET, the status paragraph is left out. With no topics the form gives
 * way to a hint, as its required choice would be empty.
 */
function sendForm(reply: FastifyReply, topics: string[], outcome?: string) {
  const options = (names: string[]) => names.map((name) => html`<option>${name}</option>`);
  const form = html`
    ${outcome && html`<p role="status">${outcome}</p>`}
    <form method="post">
      <label>Topic <select name="topic">${options(topics)}</select></label>
      <label>Kind <select name="kind">${options(Object.keys(kinds))}</select></label>
      <label>Title <input name="title" value="Your line is diverted" required></label>
      <label>Text <input name="body" value="Allow ten minutes more for your journey." required></label>
      <button>Send</button>
    </form>`;
  const noTopics = html`<p>No device has a topic yet. Switch on route alerts in the app, and load this page again.</p>`;
  return sendPage(reply, { title: 'Send a push message', language: 'en', body: topics.length > 0 ? form : noTopics });
}
