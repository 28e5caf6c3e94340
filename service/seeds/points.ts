const packages = [
  [100, 120, '100pt'],
  [210, 250, '210pt'],
  [320, 370, '300pt'],
  [530, 610, '500pt'],
  [1070, 1220, '1000pt'],
  [2200, 2440, '2000pt'],
  [3350, 3680, '3000pt'],
  [4600, 4900, '4000pt'],
  [5900, 6100, '5000pt'],
  [12000, 12000, '12000pt'],
] as const;

export const pointPackages = packages.map(([point, price, product], index) => ({
  id: index + 1,
  point,
  price,
  price_ios: price,
  product_id_android: `com.tavro.patient.${product}`,
  uniq: `com.tavro.Patient.${product}`,
}));
