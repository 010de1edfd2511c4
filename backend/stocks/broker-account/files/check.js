// Takes the pictures of the card and the face. A browser without a camera is shown what the back end holds before it.
const form = document.getElementById('check');

const openCamera = async ({ subject, facing }, video, still) => {
  const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
  if (devices.some(({ kind }) => kind === 'videoinput')) {
    video.srcObject = await navigator.mediaDevices.getUserMedia({
      video: { facingMode: facing, width: { ideal: 1280 }, height: { ideal: 960 } },
    });
    await video.play();
    return video;
  }
  const answer = await fetch(`/camera/${subject}?customer=${encodeURIComponent(form.dataset.customer)}`);
  if (!answer.ok) throw new Error('There is no camera.');
  [still.src] = await answer.json();
  await still.decode();
  return still;
};

const take = (source) => {
  const canvas = document.createElement('canvas');
  canvas.width = source.videoWidth || source.naturalWidth;
  canvas.height = source.videoHeight || source.naturalHeight;
  canvas.getContext('2d').drawImage(source, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/jpeg', 0.92);
};

const shots = [...form.querySelectorAll('fieldset')].map((area) => {
  const [video, still, button, input] = ['video', 'img', 'button', 'input'].map((name) =>
    area.querySelector(name),
  );
  const label = button.textContent;
  const again = button.dataset.again;
  let source;
  const show = (element) => {
    video.hidden = element !== video;
    still.hidden = element !== still;
  };
  const open = async () => {
    area.dataset.state = 'open';
    input.value = '';
    button.textContent = label;
    button.classList.remove('quiet');
    button.disabled = true;
    source = await openCamera(area.dataset, video, still);
    show(source);
    button.disabled = false;
  };
  const press = async () => {
    if (input.value) return open();
    const picture = take(source);
    for (const track of video.srcObject?.getTracks() ?? []) track.stop();
    still.src = picture;
    show(still);
    input.value = picture.split(',')[1];
    button.textContent = again;
    button.classList.add('quiet');
    area.dataset.state = 'taken';
    return undefined;
  };
  return { area, button, input, open, press };
});

const fail = () => {
  document.getElementById('no-camera').hidden = false;
};

/** One camera at a time: the next picture follows when this one is taken. */
const goOn = () => {
  const next = shots.find(({ input }) => !input.value);
  document.getElementById('send').disabled = !!next;
  return next?.area.dataset.state === 'open' ? undefined : next?.open();
};

// Comparing the pictures takes a moment.
form.addEventListener('submit', () => {
  const send = document.getElementById('send');
  send.disabled = true;
  send.textContent = send.dataset.busy;
});

for (const { button, press } of shots)
  button.addEventListener('click', () => Promise.resolve(press()).then(goOn).catch(fail));
Promise.resolve(goOn()).catch(fail);
