import Card from '@mui/material/Card';
import { createTheme, ThemeProvider } from '@mui/material/styles';
import Typography from '@mui/material/Typography';
import { configureStore, createSlice } from '@reduxjs/toolkit';
import { createRoot } from 'react-dom/client';
import { Provider, useSelector } from 'react-redux';

/** One card, drawn with the libraries that every screen needs: no page of ours can be lighter. */
const card = createSlice({ name: 'card', initialState: { text: 'The floor' }, reducers: {} });
const store = configureStore({ reducer: { card: card.reducer } });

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
