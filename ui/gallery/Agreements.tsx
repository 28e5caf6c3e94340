import { WebviewDialog } from '@/ui/WebviewDialog';
import { WebviewDialog2 } from '@/ui/WebviewDialog2';
import { Page } from './Page';
import { Sample } from './Sample';

const source = {
  html: '<!doctype html><html lang="ja"><title>利用規約</title><h1>利用規約</h1><p>本サービスをご利用になる前にお読みください。</p></html>',
};

export function Agreements() {
  return (
    <Page>
      <Sample name="WebviewDialog: two consents" ground="#838383">
        <WebviewDialog
          isOpen
          isCenterAlign
          source={source}
          acceptText="同意する"
          cancelText="キャンセル"
          acceptLicenseCheckBoxText="利用規約に同意します"
          acceptLicenseCheckBoxText2="個人情報の第三者提供に同意します"
        />
      </Sample>
      <Sample name="WebviewDialog2: one consent" ground="#838383">
        <WebviewDialog2
          isOpen
          source={source}
          acceptText="同意する"
          acceptLicenseCheckBoxText="利用規約に同意します"
        />
      </Sample>
    </Page>
  );
}
