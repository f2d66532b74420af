/*
 * Checks that whatever an id holds stays one step of the path.
 */
import { expect, test } from 'vitest';
import { callPath } from './callPath';

test.each(['x/../../other', '..', '.', 'x?all=true', 'x#', '%2e%2e', 'post-1'])(
  'an id of "%s" chooses no other call',
  (id) => {
    // Parsing resolves dot steps: a bare ".." would give /v1/read.
    const { pathname, search } = new URL(callPath`/v1/newsfeed/${id}/read`, location.href);
    expect(pathname).toMatch(/^\/v1\/newsfeed\/[^/]+\/read$/);
    expect(search).toBe('');
  },
);
