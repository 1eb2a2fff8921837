/** The text beside the stars: "4.2", "4", or "0.0" without any ratings. */
export const formatRating = (rating?: number): string => (rating ? String(rating) : '0.0');
