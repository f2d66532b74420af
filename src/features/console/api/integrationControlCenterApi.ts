/*
 * Describes the requests behind the setup of integrations, their logs, files and encryption keys.
 * Queries name the tag of what they show, and mutations name the tag of what they change, so a
 * successful change reloads the queries in use that share it. Most answers are unwrapped on the
 * way in by helpers from `readAnswers`, while `readFile` keeps a download together with its name
 * and type. Constants, jobs and downloads have no tag, so no mutation here reloads them.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { callPath } from '../../../core/rest/callPath';
import { appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import { asFreshText, type Fields, takeRecord, takeRecords, takeRefusal } from './readAnswers';

/**
 * Create and update take this same shape and send the same request. They differ in their errors:
 * only the create mutation passes them through `takeRefusal`.
 */
interface IntegrationSetup {
  isCreateJob: boolean;
  job: Fields;
  config: Fields;
}

interface DownloadedFile {
  blob: Blob;
  mimeType: string | null;
  /**
   * Undefined if the server names no file, so a caller needs a name of its own for that case.
   */
  fileName?: string;
}

/** An integration and its job are stored in one go, whether they are new or not. */
const saveIntegration = ({ isCreateJob, job, config }: IntegrationSetup) => ({
  url: 'integrationConfigAndJob',
  method: 'POST',
  body: {
    record: {
      isCreateJob,
      integrationJobApiRequest: { record: job },
      integrationConfigApiRequest: { records: [config] },
    },
  },
});

/** The links to other systems: their setup, jobs, logs, files and keys. */
export const integrationControlCenterApi = createApi({
  reducerPath: 'integrationControlCenterApi',
  baseQuery: appBaseQuery,
  tagTypes: ['IntegrationConfigs', 'IntegrationLogs', 'IntegrationFiles', 'IntegrationEncryptionKeys'],
  endpoints: (build) => ({
    integrationConfigs: build.query<unknown, void>({
      query: () => '/integration',
      // The list is wrapped in a field of its own name here, not in `records`, so `takeRecords`
      // does not fit.
      transformResponse: ({ integration }: { integration: unknown }) => integration,
      providesTags: ['IntegrationConfigs'],
    }),
    integrationConfigAndJob: build.query<unknown, void>({
      // Carries the same tag as `integrationConfigs`: saving or deleting an integration reloads
      // both.
      query: () => '/integrationConfigAndJob',
      providesTags: ['IntegrationConfigs'],
    }),
    downloadFileIntegrationDataDictionary: build.query<DownloadedFile, { fileType: string }>({
      // `readFile` gets the response itself, because the file's name is in a header and would be
      // lost if only the body were read. `no-store` keeps the browser's HTTP cache out of it.
      query: ({ fileType }) => ({
        url: '/integrationConfigAndJob/data-dictionaries/file-integrations',
        params: { fileType },
        cache: 'no-store',
        readAnswer: readFile,
      }),
    }),
    createIntegrationConfig: build.mutation<unknown, IntegrationSetup>({
      query: saveIntegration,
      transformErrorResponse: takeRefusal,
      invalidatesTags: ['IntegrationConfigs'],
    }),
    updateIntegrationConfigNext: build.mutation<unknown, IntegrationSetup>({
      query: saveIntegration,
      invalidatesTags: ['IntegrationConfigs'],
    }),
    deleteIntegrationConfig: build.mutation<unknown, string>({
      // The id travels in the body, as a list with one record, and not in the path.
      query: (objectId) => ({
        url: '/integration/deleteSupportedIntegration',
        method: 'DELETE',
        body: { records: [{ objectId }] },
      }),
      invalidatesTags: ['IntegrationConfigs'],
    }),
    integrationLogs: build.query<Fields[], { integrationAppType: string }>({
      // The tag does not say which type was asked for, so approving one log reloads the logs of
      // every type in use.
      query: ({ integrationAppType }) => ({
        url: '/integrationjob/queryIntegrationLogs',
        params: { integrationAppType },
      }),
      transformResponse: takeRecords,
      providesTags: ['IntegrationLogs'],
    }),
    downloadValidationLogs: build.query<string, { fileName: string }>({
      // The name is part of the path, so `callPath` has to escape it: "../a b" becomes
      // "..%2Fa%20b" and cannot lead to another path.
      query: ({ fileName }) => ({
        url: callPath`integration/getValidations/${fileName}`,
        ...asFreshText,
      }),
      transformErrorResponse: takeRefusal,
    }),
    approveIntegrationLog: build.mutation<
      unknown,
      { integrationAppType: string; integrationLogObjectId: string; isApprove: boolean }
    >({
      // Approval and refusal share this request; `isApprove` tells them apart. Either way the logs
      // load again.
      query: ({ integrationAppType, integrationLogObjectId, isApprove }) => ({
        url: 'integration/approveFileProcessing',
        method: 'POST',
        params: { integrationAppType, integrationLogObjectId, isApprove },
      }),
      invalidatesTags: ['IntegrationLogs'],
    }),
    integrationConstants: build.query<Fields, void>({
      query: () => '/integration/queryIntegrationConstants',
      transformResponse: takeRecord,
    }),
    integrationJobs: build.query<unknown, void>({
      query: () => '/integrationjob/queryAllIntegrationJob',
      transformResponse: ({ jobs }: { jobs: unknown }) => jobs,
    }),
    integrationEncryptionKeys: build.query<Fields[], void>({
      query: () => '/security/encryptionKeys',
      transformResponse: takeRecords,
      providesTags: ['IntegrationEncryptionKeys'],
    }),
    createIntegrationEncryptionKey: build.mutation<Fields, Fields>({
      // The fields go out wrapped in `record`, and the answer is unwrapped in the same way, so
      // callers deal with plain fields on both sides.
      query: (record) => ({ url: '/security/encryptionKeys/generate', method: 'POST', body: { record } }),
      transformResponse: takeRecord,
      transformErrorResponse: takeRefusal,
      invalidatesTags: ['IntegrationEncryptionKeys'],
    }),
    importIntegrationEncryptionKey: build.mutation<Fields, Fields>({
      // Differs from generating a key only in its address: wrapping, errors and the reload of the
      // key list are the same.
      query: (record) => ({
        url: '/security/encryptionKeys/setupPublicKey',
        method: 'POST',
        body: { record },
      }),
      transformResponse: takeRecord,
      transformErrorResponse: takeRefusal,
      invalidatesTags: ['IntegrationEncryptionKeys'],
    }),
    deleteIntegrationEncryptionKey: build.mutation<unknown, string>({
      // As with file names, the id is escaped because it becomes part of the path.
      query: (id) => ({ url: callPath`/security/encryptionKeys/${id}`, method: 'DELETE' }),
      invalidatesTags: ['IntegrationEncryptionKeys'],
    }),
    integrationFiles: build.query<Fields[], void>({
      query: () => '/integration/getS3Files',
      transformResponse: takeRecords,
      providesTags: ['IntegrationFiles'],
    }),
    downloadIntegrationFile: build.query<string, { applicationType: string; fileName: string }>({
      // Here the file name is a query parameter, so it needs no `callPath`.
      query: ({ applicationType, fileName }) => ({
        url: '/integration/exportS3File',
        params: { applicationType, fileName },
        ...asFreshText,
      }),
    }),
    downloadIntegrationDataDictionaryFile: build.query<string, { type: string }>({
      query: ({ type }) => ({
        url: '/integration/getIntegrationDataDictionary',
        params: { type },
        ...asFreshText,
      }),
    }),
    uploadIntegrationFile: build.mutation<
      unknown,
      { integrationAppType: string; isDayAttribute: boolean; isFileEncrypted: boolean; file: File }
    >({
      // The file goes into the form body, and the settings that describe it go into the query
      // string.
      query: ({ file, integrationAppType, isDayAttribute, isFileEncrypted }) => {
        const body = new FormData();
        body.append('fileContent', file, file.name);
        // The name is sent twice: with the file's own part, and as a field that can be read
        // without it.
        body.append('filename', file.name);
        return {
          url: '/integration/uploadIntegrationFileContent',
          method: 'POST',
          params: { integrationAppType, isDayAttribute, isFileEncrypted },
          body,
        };
      },
      invalidatesTags: ['IntegrationFiles'],
    }),
  }),
});
joinStore(integrationControlCenterApi);

async function readFile(response: Response): Promise<DownloadedFile> {
  // From "attachment; filename= fields.csv" this takes everything after the equals sign, and
  // `trim` below removes the space. Without the header, or without a name in it, the match is null
  // and the empty list leaves `fileName` undefined.
  const [, fileName] = /filename=(.+)/.exec(response.headers.get('content-disposition') ?? '') ?? [];
  return {
    blob: await response.blob(),
    mimeType: response.headers.get('content-type'),
    fileName: fileName?.trim(),
  };
}
