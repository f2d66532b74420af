/*
 * Runs followLegalLink as on a phone (its third argument is false) on a link and a heading built
 * for each case, and records what it sets off: a scroll or a bridge event. The returned flag has
 * to agree with that record.
 */
import { expect, test, vi } from 'vitest';
import { listenToEvents } from '../../../core/bridge/bridge';
import { followLegalLink } from './followLegalLink';

test.each([
  { link: '<a href="#rights">', does: 'scroll' },
  { link: '<a href="#nowhere">', does: undefined },
  { link: '<a href="mailto:hr@bakery.example?subject=Terms">', does: 'mail hr@bakery.example' },
  { link: '<a href="#/legal/privacy-policy">', does: 'privacy policy' },
  { link: '<a href="https://bakery.example/terms">', does: undefined },
  { link: '<a href="https://bakery.example/#/terms" target="_blank">', does: undefined },
])('on a phone $link leads to: $does', ({ link, does }) => {
  const done: string[] = [];
  const stopListening = listenToEvents({
    'login:mailTo': (address) => done.push(`mail ${address}`),
    'login:openPrivacyPolicy': () => done.push('privacy policy'),
  });
  // The stub sits on the prototype that all elements share, so it is restored at the end of the
  // case.
  const scroll = vi.spyOn(Element.prototype, 'scrollIntoView').mockImplementation(() => done.push('scroll'));
  const text = document.createElement('div');
  text.innerHTML = `${link}See</a><h2 id="rights">Your rights</h2>`;
  const isDone = followLegalLink(text.querySelector('a') as HTMLAnchorElement, text, false);
  expect(done).toEqual(does ? [does] : []);
  expect(isDone).toBe(Boolean(does));
  scroll.mockRestore();
  stopListening();
});
