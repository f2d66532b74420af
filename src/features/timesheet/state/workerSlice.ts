import { createSlice } from '@reduxjs/toolkit';
import { fieldSetter } from '../../../core/store/fieldSetter';

declare module '../../../core/store/rootState' {
  interface RootState {
    worker: WorkerState;
  }
}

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
