import { useState } from 'react';

/** A search field to place, and whether a text holds what was typed into it. */
export function useSearch(label: string) {
  const [search, setSearch] = useState('');
  return {
    searchField: (
      <input
        type="search"
        aria-label={label}
        placeholder={label}
        value={search}
        onChange={(event) => setSearch(event.target.value)}
      />
    ),
    isWanted: (text: string) => text.toLowerCase().includes(search.toLowerCase()),
  };
}
