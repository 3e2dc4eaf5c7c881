import { useDispatch } from 'react-redux';
import type { AppDispatch } from './initializeStore';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
