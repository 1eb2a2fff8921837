import { answerDialog, choose, enter, goBack, press, findText, waitUntilGone, startApp } from './phone';

test('a customer adds, edits and deletes a service record, and Back closes one layer at a time', async () => {
  await startApp('member with many vehicles');
  await press('Vehicle');
  await press('Service History');
  await press('add-service-button');
  await enter('itemNameFloatingLabelTextField', 'Spark plugs');
  await press(/^Action/);
  await findText('Lubricate');
  expect(await goBack()).toBe(true);
  await waitUntilGone('Lubricate');
  expect(await goBack()).toBe(true);
  await answerDialog(/Your changes have not been saved/, 'Cancel');
  await press(/^Action/);
  await press('Replace');
  await press('SAVE');

  await press(/Spark plugs/);
  await press('More actions for Spark plugs');
  await choose('Edit Service');
  await enter('itemNameFloatingLabelTextField', 'Iridium spark plugs');
  await press('SAVE');
  await press('More actions for Iridium spark plugs');
  await choose('Delete Service');
  await answerDialog(/./, 'Delete');
  await press('add-service-button');
  await findText('Select Action');
});
