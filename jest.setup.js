// The facilities of a phone that tests run without, each in its smallest working form.

jest.mock('@/platform/server-origin/serverOrigin', () => ({ serverOrigin: () => 'http://app.test' }));

jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));

jest.mock('expo-secure-store', () => {
  const items = new Map();
  return {
    getItem: (name) => items.get(name) ?? null,
    setItem: (name, value) => items.set(name, value),
    getItemAsync: async (name) => items.get(name) ?? null,
    setItemAsync: async (name, value) => void items.set(name, value),
    deleteItemAsync: async (name) => void items.delete(name),
  };
});

jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));

jest.mock('expo-sqlite/kv-store', () => {
  const databases = new Map();
  return {
    SQLiteStorage: class {
      constructor(name) {
        if (!databases.has(name)) databases.set(name, new Map());
        this.items = databases.get(name);
      }
      getItem = async (key) => this.items.get(key) ?? null;
      setItem = async (key, value) => void this.items.set(key, value);
      removeItem = async (key) => void this.items.delete(key);
      clear = async () => this.items.clear();
    },
  };
});
