import { randomUUID } from 'node:crypto';
import type { PushMessage } from '@/platform/push/PushMessaging';
import type { OfficeContext } from '../office';

type Page = (message: PushMessage) => void;

const mostWaitingMessages = 5;

/** Knows each device's topics, and brings a message to the devices that have its topic. */
export class PushServer {
  private readonly devices: Record<string, string[]>;
  private readonly pages = new Set<{ token: string; page: Page }>();
  private readonly waiting = new Map<string, PushMessage[]>();

  constructor({ memory }: OfficeContext) {
    this.devices = memory.keep('pushTopics', {});
  }

  /** Of one device, or of all of them. */
  topics(token?: string): string[] {
    const devices = Object.entries(this.devices).filter(([known]) => token === undefined || known === token);
    return [...new Set(devices.flatMap(([, topics]) => topics))].sort();
  }

  subscribe(token: string, topic: string): void {
    this.devices[token] = [...new Set([...this.topics(token), topic])];
  }

  unsubscribe(token: string, topic: string): void {
    this.devices[token] = this.topics(token).filter((other) => other !== topic);
  }

  /** Tells how many devices have the topic. */
  send(topic: string, content: PushMessage): number {
    const message = { messageId: randomUUID(), ...content };
    const tokens = Object.keys(this.devices).filter((token) => this.topics(token).includes(topic));
    for (const token of tokens) this.deliver(token, message);
    return tokens.length;
  }

  /** The page first gets what came while none listened. Returns a function that ends the listening. */
  listen(token: string, page: Page): () => void {
    const listener = { token, page };
    this.pages.add(listener);
    for (const message of this.waiting.get(token) ?? []) page(message);
    this.waiting.delete(token);
    return () => this.pages.delete(listener);
  }

  private deliver(token: string, message: PushMessage): void {
    const listeners = [...this.pages].filter((listener) => listener.token === token);
    for (const { page } of listeners) page(message);
    if (listeners.length > 0) return;
    this.waiting.set(token, [...(this.waiting.get(token) ?? []), message].slice(-mostWaitingMessages));
  }
}
