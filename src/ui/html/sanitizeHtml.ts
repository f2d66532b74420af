import createPurifier, { type DOMPurify } from 'dompurify';
import { type HtmlProfileName, htmlProfiles } from './htmlProfiles';

const purifiers: Partial<Record<HtmlProfileName, DOMPurify>> = {};

/**
 * The only way for HTML of the server or of a person onto the page. What the profile doesn't name goes; the text in it
 * stays.
 */
export function sanitizeHtml(html: string, profile: HtmlProfileName = 'message') {
  purifiers[profile] ??= createProfilePurifier(profile);
  return purifiers[profile].sanitize(html);
}

function createProfilePurifier(name: HtmlProfileName) {
  const { config, classes, styles, outsideLinks } = htmlProfiles[name];
  const purifier = createPurifier(window);
  purifier.setConfig(config);
  purifier.addHook('uponSanitizeAttribute', (_element, attribute) => {
    // Without a scheme, "www.example.com" would lead to a page of ours.
    if (attribute.attrName === 'href')
      attribute.attrValue = attribute.attrValue.replace(/^www\./i, 'https://$&');
  });
  purifier.addHook('afterSanitizeAttributes', (element) => {
    keepClasses(element, classes);
    if (element instanceof HTMLElement) keepStyles(element, styles);
    if (element instanceof HTMLAnchorElement) openOutside(element, outsideLinks);
  });
  return purifier;
}

function keepClasses(element: Element, allowed: string[]) {
  const kept = [...element.classList].filter((name) => allowed.includes(name));
  if (kept.length) element.className = kept.join(' ');
  else element.removeAttribute('class');
}

function keepStyles(element: HTMLElement, allowed: Record<string, RegExp>) {
  const { style } = element;
  for (const property of [...style]) {
    if (!allowed[property]?.test(style.getPropertyValue(property))) style.removeProperty(property);
  }
  if (!style.length) element.removeAttribute('style');
}

function openOutside(link: HTMLAnchorElement, outsideLinks: RegExp) {
  const address = link.getAttribute('href')?.trim();
  if (address && outsideLinks.test(address)) link.target = '_blank';
  // A new window must not reach back into ours.
  if (link.target) link.relList.add('noopener');
}
