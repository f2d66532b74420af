/*
 * Sends a person's feedback to the support desk: files first become tokens, the person becomes a
 * support desk user, and a ticket then carries the tokens with that user's ids. A separate query
 * reads the choices for the form's three dropdowns. Calls that need several requests, or the
 * store's state, use `queryFn` and hand back `{ data }` or `{ error }` themselves, while the user
 * call only reshapes its answer.
 */
import { createApi } from '@reduxjs/toolkit/query/react';
import { readRecords } from '../../../core/rest/readRecords';
import { type AppRequest, appBaseQuery } from '../../../core/store/appBaseQuery';
import { joinStore } from '../../../core/store/joinStore';
import type { RootState } from '../../../core/store/rootState';
import { buildTicket, type FeedbackTicket, SupportDeskFieldId } from './supportTicket';

export interface SupportDeskUser {
  id: number;
  organization_id: number;
}

interface SupportDeskUserRequest {
  name: string;
  email: string;
  enterpriseDisplayName: string;
}

export interface CustomFieldDropdown {
  defaultValue?: string;
  options: { value: string; label: string }[];
}

export interface FeedbackFormFieldOptions {
  productAreaDropdownData: CustomFieldDropdown;
  typeDropdownData: CustomFieldDropdown;
  severityDropdownData: CustomFieldDropdown;
}

/**
 * Five minutes, 300,000 ms, for each file on its own, since every upload is a request with its own
 * timeout.
 */
const UPLOAD_TIMEOUT_MS = 5 * 60_000;

/** Calls to the support desk, which the server passes on. */
export const feedbackFormApi = createApi({
  reducerPath: 'feedbackFormApi',
  baseQuery: appBaseQuery,
  endpoints: (build) => ({
    /** Gives a token for each file, in their order. When one upload fails, the call fails. */
    uploadAttachments: build.mutation<string[], File[]>({
      async queryFn(files, _api, _options, send) {
        // The uploads run side by side, and `Promise.all` keeps the order of the files whichever
        // ends first. A failed `send` comes back as a value with `error` and doesn't reject, so
        // the other uploads still run to their end. An empty list sends nothing and gives [].
        const uploads = await Promise.all(files.map((file) => send(buildUpload(file))));
        const error = uploads.find((upload) => upload.error)?.error;
        return error ? { error } : { data: uploads.map(({ data }) => (data as UploadAnswer).record.token) };
      },
    }),
    createTicket: build.mutation<unknown, FeedbackTicket>({
      async queryFn(ticket, { getState }, _options, send) {
        // The ticket also needs `apiPath` and `appVersion`, which are read from the store at the
        // moment of sending, so callers don't pass them.
        const body = buildTicket(ticket, (getState() as RootState).app);
        const { data, error } = await send({ url: 'zendesk/create_ticket', method: 'POST', body });
        return error ? { error } : { data: (data as { ticket: unknown }).ticket };
      },
    }),
    createOrUpdateUser: build.mutation<SupportDeskUser, SupportDeskUserRequest>({
      query: ({ email, name, enterpriseDisplayName }) => ({
        url: 'zendesk/create_or_update_user',
        method: 'POST',
        body: { user: { email, name, organization: { name: enterpriseDisplayName } } },
      }),
      transformResponse: (answer: { record: { user: SupportDeskUser } }) => answer.record.user,
    }),
    getCustomFieldsOptions: build.query<FeedbackFormFieldOptions, void>({
      async queryFn(_arg, _api, _options, send) {
        const sendFor = (fieldId: number) => send(`zendesk/custom-field/${fieldId}`);
        const [productArea, type, severity] = await Promise.all([
          sendFor(SupportDeskFieldId.productArea),
          sendFor(SupportDeskFieldId.type),
          sendFor(SupportDeskFieldId.severity),
        ]);
        // One failed field fails the whole query, so the form never gets only some of its
        // dropdowns. If several fail, the product area's error comes first, then the type's.
        const error = productArea.error ?? type.error ?? severity.error;
        if (error) return { error };
        return {
          data: {
            productAreaDropdownData: readDropdown(productArea.data),
            typeDropdownData: readDropdown(type.data),
            severityDropdownData: readDropdown(severity.data),
          },
        };
      },
    }),
  }),
});
joinStore(feedbackFormApi);

export const {
  useUploadAttachmentsMutation,
  useCreateTicketMutation,
  useCreateOrUpdateUserMutation,
  useGetCustomFieldsOptionsQuery,
} = feedbackFormApi;

interface UploadAnswer {
  record: { token: string };
}

interface CustomFieldAnswer {
  record?: { ticket_field?: { custom_field_options?: { value: string; name: string; default?: boolean }[] } };
}

function buildUpload(file: File): AppRequest {
  const body = new FormData();
  body.append('file', file);
  // The name travels in the address as well as in the form data: c.png gives an address that ends
  // in c.png.
  const params = { filename: file.name };
  return { url: 'zendesk/upload', method: 'POST', params, body, timeout: UPLOAD_TIMEOUT_MS };
}

function readDropdown(answer: unknown): CustomFieldDropdown {
  const options = readRecords((answer as CustomFieldAnswer).record?.ticket_field?.custom_field_options);
  // The first option marked as default wins, and without one `defaultValue` is undefined. Options
  // a and b, with b marked, give the default "b"; each option's `name` becomes its `label`.
  return {
    defaultValue: options.find((option) => option.default)?.value,
    options: options.map(({ value, name }) => ({ value, label: name })),
  };
}
