import type { Dispatch } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

import { createAppStore, type AppAction, type AppState } from './createAppStore';

/** The one store of this run. */
export const { store, persistor } = createAppStore();

export type AppDispatch = Dispatch<AppAction>;
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<AppState>();
