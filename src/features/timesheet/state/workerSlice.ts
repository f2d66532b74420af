/*
 * Holds one worker id that `setWorkerId` replaces; without a `reducerPath` of its own, the slice
 * goes by its name, `worker`.
 */
import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';
import { joinStore } from '../../../core/store/joinStore';

interface WorkerState {
  workerId: string;
}

const initialState: WorkerState = { workerId: '' };

const set = fieldSetter<WorkerState>();

export const workerSlice = createSlice({
  name: 'worker',
  initialState,
  reducers: { setWorkerId: set('workerId') },
});

joinStore(workerSlice);
