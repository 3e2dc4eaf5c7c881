import { configureStore, createAsyncThunk } from '@reduxjs/toolkit';
import { unwrapResult } from './unwrapResult';

const { dispatch } = configureStore({ reducer: () => null });
const refusal = { resultCode: 42 };

const activate = createAsyncThunk('activate', async (outcome: 'done' | 'refused' | 'broken', { rejectWithValue }) => {
  if (outcome === 'refused') return rejectWithValue(refusal);
  if (outcome === 'broken') throw new Error('No connection');
  return 'ticket';
});

test('gives the payload, or throws the very value that the operation was rejected with', async () => {
  expect(unwrapResult(await dispatch(activate('done')))).toBe('ticket');

  const refused = await dispatch(activate('refused'));
  expect(() => unwrapResult(refused)).toThrow(expect.objectContaining(refusal));
  const broken = await dispatch(activate('broken'));
  expect(() => unwrapResult(broken)).toThrow(expect.objectContaining({ message: 'No connection' }));
});
