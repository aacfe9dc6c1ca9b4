/** With one decimal; halves go up. */
export const ratingText = (rating = 0) => (Math.round(rating * 10) / 10).toFixed(1);
