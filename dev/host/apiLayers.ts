import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { StoreDispatch } from '../../src/core/store/hooks';
import type { RootState } from '../../src/core/store/rootState';
import { exampleArguments } from './exampleArguments';

/** The endpoints that share one key of the store. */
export interface ApiLayer {
  name: string;
  endpoints: ApiEndpoint[];
}

export interface ApiEndpoint {
  name: string;
  /** An argument to begin with, for an endpoint that needs one. */
  example: unknown;
  /** The example as JSON, unless it holds what JSON can't tell: a date or a file. */
  exampleText?: string;
  call: (dispatch: StoreDispatch, argument: unknown) => ApiCall;
}

/** The store holds the answer of a query under its cache key, that of a change under the id of its request. */
export interface ApiCall extends PromiseLike<{ data?: unknown; error?: unknown }> {
  requestId: string;
  queryCacheKey?: string;
}

interface Api {
  reducerPath: string;
  endpoints: Record<string, { initiate: (argument: unknown, options: object) => Initiated }>;
}
type Initiated = ThunkAction<ApiCall, RootState, undefined, UnknownAction>;

const files = import.meta.glob<Record<string, unknown>>('/src/features/*/api/*Api.ts');
const examples: Record<string, Record<string, unknown> | undefined> = exampleArguments;

/** Every layer as the page that runs this file has it: the very ones that its screens use. */
export async function loadApiLayers(): Promise<ApiLayer[]> {
  const modules = await Promise.all(Object.values(files).map((load) => load()));
  // Several files may add to one layer.
  const apis = new Set(modules.flatMap((module) => Object.values(module)).filter(isApi));
  return [...apis].map(({ reducerPath, endpoints }) => ({
    name: reducerPath,
    endpoints: Object.entries(endpoints).map(([name, { initiate }]) => {
      const example = examples[reducerPath]?.[name];
      return {
        name,
        example,
        exampleText: isPlain(example) ? JSON.stringify(example) : undefined,
        call: (dispatch, argument) => dispatch(initiate(argument, { forceRefetch: true })),
      };
    }),
  }));
}

function isApi(value: unknown): value is Api {
  return typeof value === 'object' && value !== null && 'reducerPath' in value;
}

function isPlain(value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return true;
  const isRecord = Object.getPrototypeOf(value) === Object.prototype;
  return (isRecord || Array.isArray(value)) && Object.values(value).every(isPlain);
}
