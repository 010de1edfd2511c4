// Keeps the page up to date while it is open. Without it the page works, too, but has to be loaded anew.
const show = async (answer) => {
  const fresh = new DOMParser().parseFromString(await answer.text(), 'text/html');
  for (const part of document.querySelectorAll('[data-live]')) {
    const now = fresh.getElementById(part.id);
    // An amount that is being typed stays.
    if (
      now &&
      now.innerHTML !== part.dataset.shown &&
      !part.contains(document.activeElement?.closest('input'))
    ) {
      part.innerHTML = now.innerHTML;
      part.dataset.shown = now.innerHTML;
    }
  }
};

const follow = () =>
  fetch(location.href).then(show, () => {
    // The back end restarts when its code changes.
  });

document.addEventListener('submit', async (event) => {
  event.preventDefault();
  const { target: form, submitter } = event;
  const body = new URLSearchParams(new FormData(form, submitter));
  submitter.disabled = true;
  await fetch(form.getAttribute('action') + location.search, { method: 'POST', body }).then(show);
  submitter.disabled = false;
  if (form.closest('details')) form.reset();
});

document.addEventListener('click', async ({ target }) => {
  const button = target.closest('[data-copy]');
  if (!button) return;
  await navigator.clipboard.writeText(button.dataset.copy);
  button.classList.add('copied');
  setTimeout(() => button.classList.remove('copied'), 1200);
});

document.addEventListener('visibilitychange', follow);
setInterval(follow, 1000);
