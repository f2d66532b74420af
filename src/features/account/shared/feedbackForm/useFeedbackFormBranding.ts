import { useAppState } from '../../../../core/session/AppContext';

/** Whether the support form shows whose it is: only an enterprise with a logo does. */
export const useFeedbackFormBranding = () => Boolean(useAppState().enterpriseData?.logoUrl);
