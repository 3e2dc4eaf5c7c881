export { randomUUID as uuidV4 } from 'expo-crypto';
