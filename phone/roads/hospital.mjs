// The home may read the position; a hospital is chosen on the map around it.
import { signIn, walk } from '../walk.mjs';

await walk(async (phone) => {
  await signIn(phone);
  await phone.answerReason('続ける');
  await phone.press('病院・薬局');
  await phone.press('お近くの病院・ドラッグストア');
  await phone.see('内科、整形外科、循環器内科');
  await phone.report(/^RNMaps(Google)?MapView$/, 'topMarkerPress', { id: '704' });
  await await phone.press(/^世田谷中央病院/);
  await phone.see('03-5555-0704');
  await phone.goBack();
  await phone.see('地図表示');
});
