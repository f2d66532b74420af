import { readFileSync } from 'node:fs';
import { findFirstCall, parseCall } from '../host/hostCalls';
import { readHostOptions } from '../host/hostSetup';

const playApp = readFileSync(new URL('../host/playApp.js', import.meta.url), 'utf8');

/** Puts the app's code into a host page, as the app does before it loads the page. The address says which code. */
export function fillHostPage(html: string, page: string, address: URLSearchParams) {
  const options = readHostOptions(address, page);
  const call = address.get('call') ?? findFirstCall(page) ?? '';
  const code = fill(readTemplate('integration'), {
    listeners: `${playApp}\n${address.get('answers') === 'off' ? '' : fillListeners()}`,
    news_feed_engine_environment_variables: `options = ${toScript(options)};`,
    entry_point: writeCall(call),
  });
  return fill(html, { integration_code: code });
}

function fillListeners() {
  return readTemplate('listeners').replace(/\{(mobile_client_\w+)\}/g, 'app.$1?.(...arguments);');
}

/** A screen drawn by name gets the host options too; an address has no way to name them. */
function writeCall(text: string) {
  const { name, args } = parseCall(text);
  const values = args.map(toScript);
  if (name === 'renderIntoContainer') values.splice(2, 0, 'options');
  return `${name}(${values.join(', ')});`;
}

function readTemplate(name: string) {
  return readFileSync(`host/templates/${name}.js`, 'utf8');
}

/** In one pass: a text that was put in may hold braces of its own. */
function fill(template: string, texts: Record<string, string>) {
  return template.replace(/\{(\w+)\}/g, (placeholder, name) => texts[name] ?? placeholder);
}

/** JSON that can't end the script element it stands in. */
function toScript(value: unknown) {
  return JSON.stringify(value).replaceAll('<', '\\u003c');
}
