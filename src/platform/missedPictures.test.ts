import './missedPictures';

test('a picture that could not be fetched stays unseen until the server can be reached', async () => {
  jest.useFakeTimers();
  const server = jest.fn(async () => ({ ok: false }) as Response);
  global.fetch = server;
  const picture = document.body.appendChild(new Image());
  const ask = jest.spyOn(picture, 'setAttribute');

  picture.dispatchEvent(new Event('error'));
  expect(picture.style.visibility).toBe('hidden');
  await jest.advanceTimersByTimeAsync(2_000);
  expect(ask).not.toHaveBeenCalled();

  server.mockResolvedValue({ ok: true } as Response);
  await jest.advanceTimersByTimeAsync(4_000);
  expect(ask).toHaveBeenCalledTimes(1);
  picture.dispatchEvent(new Event('load'));
  expect(picture.style.visibility).toBe('');
});
