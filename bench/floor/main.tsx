import Card from '@mui/material/Card';
import Typography from '@mui/material/Typography';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { useStoreSelector } from '../../src/core/store/hooks';
import { createStore } from '../../src/shell/store/createStore';
import { ThemeProviders } from '../../src/ui/theme/ThemeProviders';

/** One card, drawn with the theme and the store that every screen has: no page of ours can be lighter. */
function FloorCard() {
  const locationId = useStoreSelector(({ app }) => app.locationId);
  return (
    <Card>
      <Typography>The floor of {locationId}</Typography>
    </Card>
  );
}

createRoot(document.querySelector('#app') as Element).render(
  <Provider store={createStore({ locationId: 'the house' })}>
    <ThemeProviders>
      <FloorCard />
    </ThemeProviders>
  </Provider>,
);
