/** As text beside the stars: "4.2", "4", and "0.0" before anybody has rated. */
export const formatRating = (rating?: number): string => (rating ? String(rating) : '0.0');
