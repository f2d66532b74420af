import Card from '@mui/material/Card';
import { createTheme, ThemeProvider } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';
import { createRoot } from 'react-dom/client';
import { Provider, useSelector } from 'react-redux';

/** One card, drawn with the libraries that every screen needs: no page of ours can be lighter. */
const card = createSlice({ name: 'card', initialState: { text: 'The floor' }, reducers: {} });
const api = createApi({ baseQuery: fetchBaseQuery(), endpoints: () => ({}) });
const store = configureStore({
  reducer: { card: card.reducer, api: api.reducer },
  middleware: (getDefaultMiddleware) => getDefaultMiddleware().concat(api.middleware),
});

function FloorCard() {
  const text = useSelector((state: ReturnType<typeof store.getState>) => state.card.text);
  return (
    <Card>
      <Typography>{text}</Typography>
    </Card>
  );
}

createRoot(document.querySelector('#app') as Element).render(
  <Provider store={store}>
    <ThemeProvider theme={createTheme()}>
      <FloorCard />
    </ThemeProvider>
  </Provider>,
);
