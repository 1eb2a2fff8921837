/** By the phone's clock. */
export function getGreetingMessage(): 'Morning' | 'Afternoon' | 'Evening' {
  const hour = new Date().getHours();
  if (hour >= 5 && hour < 12) return 'Morning';
  return hour >= 12 && hour < 17 ? 'Afternoon' : 'Evening';
}

/** Beside the icon there is only room for a short name. */
const LONGEST_NAME = 8;

export function getGreeting(firstName = ''): string {
  const name = firstName.charAt(0).toUpperCase() + firstName.slice(1).toLowerCase();
  const isShown = name.length > 0 && name.length <= LONGEST_NAME;
  return isShown ? `${getGreetingMessage()}, ${name}` : getGreetingMessage();
}
