import type { Page, Request } from '@playwright/test';
import { bankCards } from '../../gateway/bank-cards/bankCards';
import type { TestGateway } from '../../gateway/testGateway';
import { TicketLedger } from '../../gateway/tickets/TicketLedger';

const tokenHeaders = ['authorization', 'myamyaccesstoken'];
const secretMember = /password|token/i;
/** A shorter text, such as a wrong password in a test, may stand in a message by chance. */
const shortestSecret = 8;
/** How every PNG picture in Base64 begins: barcodes travel as such. */
const pictureStart = 'iVBORw0KGgo';

/** Watches a whole journey for what must never happen, whatever the journey is about. */
export class Lookout {
  /** What nobody caught, and screens that could not be drawn. */
  readonly crashes: string[] = [];
  private readonly consoleLines: string[] = [];
  private readonly tokens = new Set<string>();

  constructor(
    page: Page,
    private readonly gateway: TestGateway,
  ) {
    page.on('pageerror', (error) => this.crashes.push(error.stack ?? error.message));
    page.on('console', (message) => this.hear(message.text()));
    page.on('request', (request) => this.noteTokens(request));
  }

  /** The lines for the console, the log and analytics that hold a token, a password, a card's id or a barcode. */
  leaks(): string[] {
    const sent = [...this.gateway.asked('/log'), ...this.gateway.asked('/analytics')];
    const lines = [...this.consoleLines, ...sent.map(({ query, body }) => JSON.stringify([query, body]))];
    const secrets = this.secrets().filter((secret) => secret.length >= shortestSecret);
    return lines.filter((line) => secrets.some((secret) => line.includes(secret)));
  }

  private hear(line: string): void {
    // The browser's own word on a failed request names its address.
    if (line.startsWith('Failed to load resource')) return;
    this.consoleLines.push(line);
    if (line.includes('A screen could not be drawn')) this.crashes.push(line);
  }

  private noteTokens(request: Request): void {
    for (const name of tokenHeaders) {
      const value = request.headers()[name];
      if (value) this.tokens.add(value.replace('Bearer ', ''));
    }
  }

  private secrets(): string[] {
    const { tickets } = this.gateway.resolve(TicketLedger);
    return [
      ...this.tokens,
      ...this.gateway.requests.flatMap(({ body }) => secretMembersOf(body)),
      ...Object.values(bankCards).map(({ xBot }) => xBot),
      ...tickets.flatMap(({ id, members }) => [id, ...members.map((member) => member.id)]),
      pictureStart,
    ];
  }
}

function secretMembersOf(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([name, member]) =>
    typeof member === 'string' && secretMember.test(name) ? [member] : secretMembersOf(member),
  );
}
