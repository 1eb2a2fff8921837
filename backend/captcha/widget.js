// The captcha's script for the retailer's pages: a box that shows the state, and a token at the end.
(() => {
  const { origin } = new URL(document.currentScript.src);
  const widgets = [];

  const element = (tag, style, content = {}) => {
    const created = Object.assign(document.createElement(tag), content);
    Object.assign(created.style, style);
    return created;
  };

  const post = async (path) => {
    const reply = await fetch(origin + path, { method: 'POST' });
    if (!reply.ok) throw new Error(`The captcha answered ${reply.status}`);
    return reply.json();
  };

  const box = {
    display: 'flex',
    alignItems: 'center',
    gap: '12px',
    boxSizing: 'border-box',
    width: '304px',
    height: '78px',
    padding: '0 16px',
    border: '1px solid #d3d3d3',
    borderRadius: '4px',
    background: '#f9f9f9',
    color: '#222',
    font: '16px system-ui, sans-serif',
  };

  function createWidget(container, options) {
    const isInvisible = options.size === 'invisible';
    const tick = element('span', {
      width: '24px',
      height: '24px',
      border: '2px solid #767676',
      borderRadius: '3px',
      font: 'bold 22px/22px system-ui',
      color: '#1d7a3a',
      textAlign: 'center',
    });
    const label = element('span', {});
    const button = element('button', { ...box, visibility: isInvisible ? 'hidden' : 'visible' });
    button.append(tick, label);
    container.append(button);

    // The app's page notices an open challenge by the opacity of the frame's second parent.
    const challenge = element('div', {
      position: 'fixed',
      inset: '0',
      display: 'grid',
      placeItems: 'center',
      opacity: '0',
      visibility: 'hidden',
    });
    const frame = element(
      'iframe',
      {
        width: '304px',
        height: '220px',
        border: '1px solid #d3d3d3',
        borderRadius: '4px',
        background: '#fff',
      },
      { src: `${origin}/recaptcha/api2/bframe`, title: 'Captcha challenge' },
    );
    const parent = element('div', {});
    parent.append(frame);
    challenge.append(parent);
    document.body.append(challenge);

    const showState = (text, mark = '') => {
      label.textContent = text;
      tick.textContent = mark;
    };
    const showChallenge = (shown) => {
      challenge.style.visibility = shown ? 'visible' : 'hidden';
      challenge.style.opacity = shown ? '1' : '0';
    };
    const reset = () => {
      showState('I’m not a robot');
      showChallenge(false);
    };
    const accept = (token) => {
      showState('You are human', '✓');
      options.callback?.(token);
      showChallenge(false);
    };

    async function execute() {
      if (isInvisible) button.style.visibility = 'visible';
      showState('Checking…');
      try {
        const { token } = await post('/recaptcha/api2/check');
        if (token) accept(token);
        else showChallenge(true);
      } catch (error) {
        reset();
        options['error-callback']?.(String(error));
      }
    }

    button.addEventListener('click', execute);
    // A click beside the challenge closes it.
    challenge.addEventListener('click', reset);
    window.addEventListener('message', ({ source, data }) => {
      if (source === frame.contentWindow && data.token) accept(data.token);
    });
    reset();
    return { execute, reset };
  }

  window.grecaptcha = {
    render(container, options) {
      const parent = typeof container === 'string' ? document.getElementById(container) : container;
      return widgets.push(createWidget(parent, options)) - 1;
    },
    execute: (widget = 0) => void widgets[widget].execute(),
    reset: (widget = 0) => widgets[widget].reset(),
  };
})();
