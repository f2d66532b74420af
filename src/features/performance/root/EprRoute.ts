/** The addresses of the performance screens. On the console they stand in the address bar. */
export enum EprRoute {
  Home = '/',
  Rules = '/rules',
  Badges = '/badges',
  Leaderboard = '/leaderboard',
  Scores = '/scores',
}
