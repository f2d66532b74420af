import { useGetTavrinPayStateQuery } from '../../person/api/tavrinPayApi';
import { INSTANT_PAY_PARTNER_DISPLAY_NAME } from '../../person/shared/instantPayPartner';

/** Puts the name that the instant-pay partner has taken into a text, for workers who are to see it. */
export function useNamePartner() {
  const { data } = useGetTavrinPayStateQuery('');
  return (text: string) =>
    data?.showStreamInfo ? text.replace('Wagestream', INSTANT_PAY_PARTNER_DISPLAY_NAME) : text;
}
