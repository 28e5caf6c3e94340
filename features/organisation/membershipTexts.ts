import type { ScreenTexts } from '@/i18n/useScreenTexts';

export const heroTexts: ScreenTexts<{
  txtMemberShipStatus: string;
  txtUnregister: string;
  txtUnlinkCompany: string;
  txtUnlinkCompanyConfirm: string;
  txtCancel: string;
  txtPending: string;
  txtAppliedCompany: string;
  txtOrganizationName: string;
  txtAffiliationName: string;
}> = {
  ja: {
    txtMemberShipStatus: '会員ステータス',
    txtUnregister: '登録解除',
    txtUnlinkCompany: '組織登録の解除',
    txtUnlinkCompanyConfirm: '現在所属されている組織との連携を削除しますがよろしいですか？',
    txtCancel: 'キャンセル',
    txtPending: '保留中',
    txtAppliedCompany: '会社登録を申請しました。',
    txtOrganizationName: '組織名',
    txtAffiliationName: '所属名',
  },
  en: {
    txtMemberShipStatus: 'Membership Status',
    txtUnregister: 'Unregister',
    txtUnlinkCompany: 'Unregistering an organization',
    txtUnlinkCompanyConfirm:
      'Are you sure you want to remove the link to the organization you are currently a member of?',
    txtCancel: 'Cancel',
    txtPending: 'pending',
    txtAppliedCompany: 'We have applied for company registration.',
    txtOrganizationName: 'Organization name',
    txtAffiliationName: 'Affiliation Name',
  },
  vi: {
    txtMemberShipStatus: 'Trạng thái thành viên',
    txtUnregister: 'Hủy đăng ký',
    txtUnlinkCompany: 'Hủy đăng ký tổ chức',
    txtUnlinkCompanyConfirm: 'Bạn có chắc chắn muốn xóa liên kết với tổ chức hiện tại không?',
    txtCancel: 'Quay lại',
    txtPending: 'Đang chờ duyệt',
    txtAppliedCompany: 'Đã gửi yêu cầu đăng ký công ty.',
    txtOrganizationName: 'Tên tổ chức',
    txtAffiliationName: 'Tên đơn vị trực thuộc',
  },
  hi: {
    txtMemberShipStatus: 'सदस्यता की स्थिति',
    txtUnregister: 'पंजीकरण हटाएँ',
    txtUnlinkCompany: 'संगठन का पंजीकरण हटाना',
    txtUnlinkCompanyConfirm: 'क्या आप वाकई अपने वर्तमान संगठन से लिंक हटाना चाहते हैं?',
    txtCancel: 'रद्द करें',
    txtPending: 'लंबित',
    txtAppliedCompany: 'कंपनी पंजीकरण के लिए आवेदन भेज दिया गया है।',
    txtOrganizationName: 'संगठन का नाम',
    txtAffiliationName: 'संबद्धता का नाम',
  },
  pt: {
    txtMemberShipStatus: 'Status de membro',
    txtUnregister: 'Cancelar registro',
    txtUnlinkCompany: 'Cancelar o registro da organização',
    txtUnlinkCompanyConfirm: 'Deseja mesmo remover o vínculo com a organização à qual você pertence?',
    txtCancel: 'Voltar',
    txtPending: 'Pendente',
    txtAppliedCompany: 'O registro na empresa foi solicitado.',
    txtOrganizationName: 'Nome da organização',
    txtAffiliationName: 'Nome da afiliação',
  },
  zh: {
    txtMemberShipStatus: '会员状态',
    txtUnregister: '解除登记',
    txtUnlinkCompany: '解除组织登记',
    txtUnlinkCompanyConfirm: '确定要删除与当前所属组织的关联吗？',
    txtCancel: '取消',
    txtPending: '待审核',
    txtAppliedCompany: '已申请公司登记。',
    txtOrganizationName: '组织名称',
    txtAffiliationName: '所属名称',
  },
  ar: {
    txtMemberShipStatus: 'حالة العضوية',
    txtUnregister: 'إلغاء التسجيل',
    txtUnlinkCompany: 'إلغاء تسجيل المؤسسة',
    txtUnlinkCompanyConfirm: 'هل تريد بالتأكيد إزالة الارتباط بالمؤسسة التي تنتمي إليها حاليًا؟',
    txtCancel: 'رجوع',
    txtPending: 'قيد الانتظار',
    txtAppliedCompany: 'تم تقديم طلب التسجيل في الشركة.',
    txtOrganizationName: 'اسم المؤسسة',
    txtAffiliationName: 'جهة الانتماء',
  },
};

export const statusTexts: ScreenTexts<{
  txtUseCompanyContract: string;
  txtUseLocalGrov: string;
  txtRegisterSuperCity: string;
}> = {
  ja: {
    txtUseCompanyContract: '会社プランでのご利用',
    txtUseLocalGrov: '医療相談プランでのご利用',
    txtRegisterSuperCity: '自治体用プランでのご利用',
  },
  en: {
    txtUseCompanyContract: 'Use with company plans',
    txtUseLocalGrov: 'Use with medical consultation plans',
    txtRegisterSuperCity: 'Use with local government plans',
  },
  vi: {
    txtUseCompanyContract: 'Sử dụng gói dành cho công ty',
    txtUseLocalGrov: 'Sử dụng gói tư vấn y tế',
    txtRegisterSuperCity: 'Sử dụng gói dành cho địa phương',
  },
  hi: {
    txtUseCompanyContract: 'कंपनी प्लान के साथ उपयोग करें',
    txtUseLocalGrov: 'चिकित्सा परामर्श प्लान के साथ उपयोग करें',
    txtRegisterSuperCity: 'स्थानीय सरकार के प्लान के साथ उपयोग करें',
  },
  pt: {
    txtUseCompanyContract: 'Usar com o plano da empresa',
    txtUseLocalGrov: 'Usar com o plano de consultas médicas',
    txtRegisterSuperCity: 'Usar com o plano do município',
  },
  zh: {
    txtUseCompanyContract: '使用公司方案',
    txtUseLocalGrov: '使用医疗咨询方案',
    txtRegisterSuperCity: '使用地方政府方案',
  },
  ar: {
    txtUseCompanyContract: 'الاستخدام ضمن خطة الشركة',
    txtUseLocalGrov: 'الاستخدام ضمن خطة الاستشارات الطبية',
    txtRegisterSuperCity: 'الاستخدام ضمن خطة البلدية',
  },
};
