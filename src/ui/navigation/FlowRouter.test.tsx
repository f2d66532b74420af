/*
 * Nests one flow in a page of another and checks that a button moves only the router nearest to
 * it. Both flows know the path `/next`, so the text that appears tells which of them has moved.
 */
import { Route, Routes, useNavigate } from 'react-router';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { FlowRouter } from './FlowRouter';

function Next({ label }: { label: string }) {
  const navigate = useNavigate();
  return (
    <button type="button" onClick={() => navigate('/next')}>
      {label}
    </button>
  );
}

test('a flow within a page of another one moves on alone', async () => {
  const inner = (
    <FlowRouter>
      <Routes>
        <Route path="/" element={<Next label="Inner" />} />
        <Route path="/next" element="The inner flow has moved" />
      </Routes>
    </FlowRouter>
  );
  // The outer button stands beside the routes, so it is there whichever page the outer flow shows.
  const screen = await render(
    <FlowRouter initialRoute="/support">
      <Next label="Outer" />
      <Routes>
        <Route path="/support" element={inner} />
        <Route path="/next" element="The outer flow has moved" />
      </Routes>
    </FlowRouter>,
  );
  // The inner flow has to go first: once the outer one moves, its `/support` page is gone, and the
  // inner flow with it.
  await screen.getByRole('button', { name: 'Inner' }).click();
  await expect.element(screen.getByText('The inner flow has moved')).toBeVisible();
  await screen.getByRole('button', { name: 'Outer' }).click();
  await expect.element(screen.getByText('The outer flow has moved')).toBeVisible();
});
