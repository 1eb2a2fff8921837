/** Uses the phone's local time. */
export function getGreetingMessage(): 'Morning' | 'Afternoon' | 'Evening' {
  const hour = new Date().getHours();
  if (hour >= 5 && hour < 12) return 'Morning';
  return hour >= 12 && hour < 17 ? 'Afternoon' : 'Evening';
}

/** There is only room for a short name beside the icon. */
const MAX_NAME_LENGTH = 8;

export function getGreeting(firstName = ''): string {
  const name = firstName.charAt(0).toUpperCase() + firstName.slice(1).toLowerCase();
  const isShown = name.length > 0 && name.length <= MAX_NAME_LENGTH;
  return isShown ? `${getGreetingMessage()}, ${name}` : getGreetingMessage();
}
