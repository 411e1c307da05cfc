import { showOneAtATime } from './showOneAtATime';

it('shows one dialog at a time, in the order of the calls', () => {
  const shown: string[] = [];
  let close = () => {};
  const showDialog = showOneAtATime((title: string, done) => {
    shown.push(title);
    close = done;
  });

  showDialog('offline');
  showDialog('new version');
  expect(shown).toEqual(['offline']);
  close();
  showDialog('still offline');
  expect(shown).toEqual(['offline', 'new version']);
  close();
  close();
  showDialog('offline again');
  expect(shown).toEqual(['offline', 'new version', 'still offline', 'offline again']);
});
