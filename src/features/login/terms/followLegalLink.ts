import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { SUPPORT_EMAIL } from '../context/supportEmail';

/** Does what a link of a legal text asks for, if it isn't for the browser to do. Returns whether it has. */
export function followLegalLink(link: HTMLAnchorElement, text: Element, isConsole: boolean) {
  const place = decodeURIComponent(link.hash.slice(1));
  const isPage = place.includes('/');
  if (place && !isPage && link.target !== '_blank') {
    const name = CSS.escape(place);
    const target = text.querySelector(`#${name}, [name="${name}"]`);
    target?.scrollIntoView({ block: 'start', behavior: 'smooth' });
    return Boolean(target);
  }
  if (isConsole) return false;
  if (link.protocol === 'mailto:') {
    dispatchIntegrationEvent(INTEGRATION_EVENTS.login.mailTo, link.pathname || SUPPORT_EMAIL);
    return true;
  }
  const isPolicy = isPage && place.includes('privacy-policy');
  if (isPolicy) dispatchIntegrationEvent(INTEGRATION_EVENTS.login.openPrivacyPolicy);
  // A phone doesn't have the product's other pages: their links do nothing. Those to other sites are left to the
  // browser.
  return isPolicy || (isPage && link.origin === location.origin);
}
