export const specialities = [
  '内科',
  '小児科',
  '皮膚科',
  '耳鼻咽喉科',
  '眼科',
  '整形外科',
  '産婦人科',
  '精神科・心療内科',
  '循環器内科',
  '消化器内科',
  '泌尿器科',
  '歯科',
].map((name, index) => ({ id: index + 1, name }));

export const relationships = ['本人', '配偶者', '子', '父', '母', '祖父', '祖母', '兄弟姉妹', 'その他'].map(
  (title, index) => ({ id: index + 1, title }),
);

const fields = {
  会社員: ['事務', '営業', '技術・開発', '製造', 'その他'],
  公務員: ['行政', '教育', '警察・消防', 'その他'],
  自営業: ['商店・飲食', '農林水産', 'その他'],
  '医療・福祉': ['看護', '介護', '保育', 'その他'],
  学生: ['小学生', '中学生', '高校生', '大学生・専門学校生'],
  '主婦・主夫': [],
  未就学児: [],
  その他: [],
};

export const professions = Object.entries(fields).map(([name, parts], index) => ({
  id: index + 1,
  name,
  sub_professions: parts.length
    ? parts.map((part, place) => ({ id: (index + 1) * 10 + place, name: part }))
    : undefined,
}));

export const reasons = [
  '利用する機会がなくなったため',
  '使い方が分かりにくいため',
  '必要な機能がないため',
  '別のアカウントを使うため',
  'その他',
].map((title, index) => ({ id: index + 1, title }));
