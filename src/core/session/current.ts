// Sign-in and sign-out both wait for servers and storage. What runs on after such a wait first asks whether its
// session is still the current one, so a late end never touches a newer session.
let current = 0;

/** Gives a function that tells whether the session of this moment still goes on. */
export const watchSession = () => {
  const watched = current;
  return () => watched === current;
};

/** A session begins or ends; gives the watch of the new state. */
export const changeSession = () => {
  current += 1;
  return watchSession();
};
