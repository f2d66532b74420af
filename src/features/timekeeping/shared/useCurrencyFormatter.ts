import { useCallback } from 'react';
import { useAppState } from '../../../core/session/AppContext';
import { formatCurrency } from './formatCurrency';

/** Writes amounts in major units in the currency of the business, dollars unless it has one. */
export function useCurrencyFormatter() {
  const currency = useAppState().business?.currency;
  return useCallback(
    (amount: number, decimals?: number) => formatCurrency(amount, currency, decimals),
    [currency],
  );
}
