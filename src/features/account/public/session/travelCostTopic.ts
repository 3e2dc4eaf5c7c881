import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The push topic to which the back office sends this customer's travel-cost notifications. */
export function travelCostTopic(email: string): string {
  return `FlexNotificatie~${bytesToHex(sha256(utf8ToBytes(email.toLowerCase())))}`;
}
