import { appx } from '@/app/appx';
import { appres } from '@/app/resources/appres';
import { readLanguage } from '@/i18n/language';
import { followLanguage } from '@/i18n/layoutDirection';
import { attribution } from '@/platform/attribution';
import { loadFonts } from '@/platform/fonts';
import { fontAssetMap } from '@/ui/fontAssetMap';

/** What has to be done before the app shows itself. A task that fails is logged and keeps nobody waiting. */
export const startTasks = {
  followLanguage: () => run(followLanguage),
  openStartPackage: () => run(() => appres.async_update_start_package()),
  startAttribution: () => run(async () => attribution.start()),
  /** Every screen's first drawing then has its texts. */
  readLanguage: () => run(readLanguage),
  loadFonts: () => run(() => loadFonts(fontAssetMap)),
};

async function run(task: () => Promise<unknown>) {
  try {
    await appx.retryable_fn(task);
  } catch (error) {
    console.warn(error);
  }
}
