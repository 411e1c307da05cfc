import { showOneAtATime } from './showOneAtATime';

it('shows one dialog at a time, in the order they were asked for', () => {
  const shown: string[] = [];
  let close = () => {};
  const ask = showOneAtATime((title: string, done) => {
    shown.push(title);
    close = done;
  });

  ask('offline');
  ask('new version');
  expect(shown).toEqual(['offline']);
  close();
  ask('still offline');
  expect(shown).toEqual(['offline', 'new version']);
  close();
  close();
  ask('offline again');
  expect(shown).toEqual(['offline', 'new version', 'still offline', 'offline again']);
});
