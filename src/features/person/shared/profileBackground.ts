import picture from './profileBackground.svg';

/** The waves at the top of pages about people. */
export const profileBackground = `url(${JSON.stringify(picture)}) top / 100% auto no-repeat`;
