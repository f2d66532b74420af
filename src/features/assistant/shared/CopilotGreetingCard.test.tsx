/*
 * Renders the greeting card for three cases and follows one press of Continue, from the request to
 * the topics kept in the session.
 */
import { expect, test, vi } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { CopilotGreetingCard } from './CopilotGreetingCard';

test.each([
  { topic: CopilotTopic.Communications, conditions: [], agreed: ['Announcements', 'Communications'] },
  { topic: CopilotTopic.FormulaExplanation, conditions: [], agreed: ['FormulaExplanation'] },
  { topic: CopilotTopic.FormulaExplanation, conditions: ['500@register' as const], agreed: [] },
])('whoever agrees to $topic goes on, with $agreed remembered', async ({ topic, conditions, agreed }) => {
  const goOn = vi.fn();
  const { api, session, screen } = await renderInApp(
    <CopilotGreetingCard topic={topic} closeCopilot={() => {}} onContinueClick={goOn} />,
  );
  const close = screen.getByRole('button', { name: 'Close' });
  await expect.element(screen.getByRole('button', { name: 'Continue' })).toBeVisible();
  // Every case hands over closeCopilot, but only the writing topic among them may show the button.
  expect(close.query()).toEqual(topic === CopilotTopic.Communications ? expect.anything() : null);

  // Set once the card is drawn, so that it meets the request of the press below.
  api.conditions = conditions;
  await screen.getByRole('button', { name: 'Continue' }).click();
  // The handler calls goOn after the server's answer, hence the polling. By then the profile has
  // its final value, because the topic is remembered before goOn is called.
  await expect.poll(() => goOn.mock.calls).toHaveLength(1);
  expect(session.getState().profile?.acknowledgedTopics).toEqual(agreed);
  expect(api.requests.at(-1)).toMatchObject({ path: 'copilot/register', headers: { copilottopic: topic } });
});
