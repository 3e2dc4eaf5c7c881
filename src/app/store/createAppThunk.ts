import { createAsyncThunk } from '@reduxjs/toolkit';
import type { RootState } from './RootState';
import type { PlainError } from './toPlainError';

/** `createAsyncThunk` that knows the store and rejects with `rejectWithValue(toPlainError(error))`. */
export const createAppThunk = createAsyncThunk.withTypes<{ state: RootState; rejectValue: PlainError }>();
