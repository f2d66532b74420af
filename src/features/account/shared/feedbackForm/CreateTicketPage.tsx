/*
 * Loads the custom field options, reports a failure through `useAppErrorWhile`, and hands the form
 * its product area and draft. The area comes from the state of the route that led here.
 */
import { useCurrentProfile, useHasSession } from '../../../../core/session/AppContext';
import { useAppErrorWhile } from '../../../../core/session/useAppErrorWhile';
import { Loader } from '../../../../ui/feedback/Loader';
import { useRouteState } from '../../../../ui/navigation/useRouteState';
import { useGetCustomFieldsOptionsQuery } from '../../api/feedbackFormApi';
import { CreateTicketForm } from './CreateTicketForm';
import { useTellWhoAsks } from './useTellWhoAsks';
import type { TicketDraft } from './useTicketForm';

/** Shows the form once the support desk can be reached, and it is known who asks. */
export function CreateTicketPage({ draft }: { draft: TicketDraft }) {
  const { productArea = '' } = useRouteState<{ productArea: string }>();
  const hasSession = useHasSession();
  const profile = useCurrentProfile();
  const { isLoading, isError, refetch } = useGetCustomFieldsOptionsQuery();
  useAppErrorWhile(isError, refetch);
  useTellWhoAsks();

  // Waits for the profile only when there is a session; without one, no profile is expected. The
  // form therefore doesn't mount before the profile is there.
  if (isLoading || (hasSession && !profile)) return <Loader blocking={false} />;
  return !isError && <CreateTicketForm productArea={productArea} draft={draft} />;
}
