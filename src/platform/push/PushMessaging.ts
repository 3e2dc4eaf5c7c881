/** As the push server sends it. Nothing in it can be counted on. */
export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data?: Record<string, unknown>;
}

export interface PushMessaging {
  getToken(): Promise<string>;
  subscribeToTopic(topic: string): Promise<void>;
  unsubscribeFromTopic(topic: string): Promise<void>;
  /** Messages that come while the app is in front, which the system doesn't show. */
  onMessage(listener: (message: PushMessage) => void): void;
  /** Presses on messages that the system has shown, beginning with the one that has started the app. */
  onMessagePress(listener: (message: PushMessage) => void): Promise<void>;
}
