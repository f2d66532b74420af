/*
 * Reads the business's Copilot template and joins two of its flags with the switches and a
 * permission into one yes or no.
 */
import { skipToken } from '@reduxjs/toolkit/query';
import { useAppContext } from '../../../core/session/AppContext';
import { useSwitches } from '../../../core/switches/useSwitches';
import { ConfigTemplateType } from '../../../core/vocabulary/ConfigTemplateType';
import { useGetBusinessTemplateQuery } from '../api/businessTemplateApi';

/** What the business allows the assistant. */
export function useCopilotTemplate() {
  // Without a business there is no id, and `skipToken` keeps the query from being sent.
  const { businessId } = useAppContext().appState.business ?? {};
  return useGetBusinessTemplateQuery(
    businessId ? { businessId, templateType: ConfigTemplateType.Copilot } : skipToken,
  );
}

/** Whether somebody may ask about the schedule that is open beside the chat. */
export function useIsCopilotEnabled() {
  const { isEnabled } = useSwitches();
  const { hasPermission } = useAppContext();
  const { data } = useCopilotTemplate();
  // No template yet, no such parameter or no boolean value in it all count as off, so the chat
  // isn't offered while the template first loads.
  const isOn = (name: string) => data?.params?.find((param) => param.name === name)?.booleanValue ?? false;
  return (
    !isEnabled('KillCopilotScheduleAssistant') &&
    !isEnabled('KillCopilot') &&
    hasPermission('copilot.ask') &&
    isOn('enableCopilot') &&
    isOn('enableScheduleAssistantChat')
  );
}
