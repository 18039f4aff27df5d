import { askAgain } from './queryClient';

/** After a heart has changed on the server: an answer from before that must not empty or fill it again. */
export function askFavoritesAgain(token: string | null): void {
  askAgain(['FavoriteList', token]);
  askAgain(['getBnbIsFavorite', token]);
}
