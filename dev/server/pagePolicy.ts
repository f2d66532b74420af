import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';

/** Does for a host page what docs/serving.md advises: the policy for the header, and the page whose own code it allows. */
export function applyPolicy(html: string) {
  const [, policy = ''] = /```csp\n(.+?)```/s.exec(readFileSync('docs/serving.md', 'utf8')) ?? [];
  const nonce = randomUUID();
  return {
    policy: policy.replace('{nonce}', nonce).replaceAll('\n', ' '),
    html: html.replace('<script>', `<script nonce="${nonce}">`),
  };
}
