import type { Routes } from '@/app/routes';
import type { RunningService } from '../service/startService';

/** What the screens that can't open without parameters are opened with. */
export async function sampleParameters({ url }: RunningService): Promise<Partial<Routes>> {
  const signIn = await fetch(`${url}/v9/users/sign_in`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ login: '+819012345678', password: 'Tavro12345' }),
  });
  const { authentication_token: token } = (await signIn.json()).result.user;
  const read = async (path: string) => {
    const reply = await fetch(`${url}/v9/${path}`, { headers: { 'x-user-token': token } });
    const { result, results } = await reply.json();
    return result ?? results;
  };

  const [hospital] = await read('hospitals?latitude=35.64&longitude=139.67');
  const [drugstore] = await read('drug_stores?latitude=35.64&longitude=139.67');
  const notices: Routes['MessageDetail']['notificationDetail'][] = await read('user_notifications?page=1');
  const notice = (type: string) => ({
    notificationDetail: notices.find(({ notifyable_type }) => notifyable_type === type)!,
  });
  const {
    questionnaires: [questionnaire],
  } = await read('questionnaires?patient_id=101&page=1');
  const {
    test_records: [testRecord],
  } = await read('test_records?patient_id=101');
  const {
    vaccines: [vaccine],
  } = await read('vaccines?patient_id=101');
  const { doctor } = (await read('consultations/601')).doctor_response;
  const [vaccinationRecord] = vaccine.vaccination_records;

  const picker = { paramKey: 'choice', backTo: '' };
  const items = [
    { label: '一', value: '1' },
    { label: '二', value: '2' },
  ];
  const coupon = { id: 1, coupon_code: 'TAVRO-1', discount_amount: 500, end_time: '2030-01-31' };
  const appointment = { id: 1, date: '2030-01-07', start_time: '10:00', end_time: '10:15' };
  const habit = { patientId: 101, isEdit: false };
  const dose = { vaccineId: vaccine.vaccine_id, patientId: 101, vaccinationFrequency: 2 };
  const vaccineVenue = { ...dose, venueName: '市民ホール', inputAreas: [] };
  const chosenVenue = { ...vaccineVenue, venueId: 5, IntervalDaysNextVaccination: 21 };
  const testVenue = { venueName: '駅前検査センター', venueId: 1 };
  const { test_record_id } = testRecord;
  const mentalCheck = {
    mental_check_request_id: 71,
    mental_request_title: 'こころの健康観察',
    start_time: '2026-01-07T09:00:00Z',
    end_time: '2030-01-07T09:00:00Z',
    rquester_name: 'みどり学園小学校',
  };

  return {
    SelectorModal: { ...picker, items },
    CompanySelectorModal: { ...picker, items },
    DatePickerModal: picker,
    DateYMPickerModal: picker,
    DateTimePickerModal: picker,
    PatientSelectModal: { ...picker, title: 'ユーザー選択', description: '' },
    DocumentModal: { pageType: 'terms' },
    WebviewFullModal: { uri: `${url}/forecast-source` },
    ImageDetailScreen: { uri: `${url}/pictures/home.png` },
    SubDesignationSelectScreen: { data: [{ id: 1, name: '総務部' }] },

    AllergiesSelectScreen: habit,
    MedicineSelectScreen: habit,
    AddMedicalSelectScreen: habit,
    AddDiseaseSelectScreen: habit,
    AddDrinkingSelectScreen: habit,
    AddSmokeSelectScreen: habit,
    MentalCheckChatbot: { mentalCheck },

    HospitalDetail: { hospital },
    HospitalSearchKeywordResult: { keyword: '内科' },
    DrugstoreDetail: { drugstore },
    'FamilyDoctor/FamilyDoctorDetail': { privateDoctor: hospital },
    'MedicalRecord/FamilyDoctorDetail': { privateDoctor: hospital },
    'Doctor/SearchResult': { specialtyIds: [1], favorite: false },
    'Doctor/Profile': { id: doctor.id },

    MessageDetail: notice('CustomNotification'),
    TemperatureDocument: notice('TemperatureDocument'),
    MentalCheckNotify: notice('MentalCheckNotification'),
    CouponNotificationDetail: notice('Coupon'),
    SpecialTermNotify: notice('SpecialTerm'),

    ConsultationRecord: { id: 601 },
    ConsultationWaitRecordScreen: { id: 601 },
    DoctorFeedback: { consultationId: 601, doctor },
    DoctorFeedbackDetail: { consultationId: 601, doctor },
    AfterCheckQuestion: { consultationId: 601 },
    CouponDetail: { coupon },
    CouponUsedDetail: { coupon },
    QuestionnaireChatbot: { questionnaire },

    OnlineMedicalAppointmentsDetail: { appointmentId: 1 },
    AppointmentReservation: { appointment },
    OnlineMedicalNoteRegisterInsurance: { myNumberUrl: `${url}/forecast-source` },

    VaccineDetail: dose,
    EnterInformation: {
      vaccine,
      vaccination_frequency: 1,
      vaccinationRecord,
      manufacturers: items,
      remindNextVaccination: items,
    },
    RegularCheckRecord: {
      vaccination_record_id: vaccinationRecord.vaccination_record_id,
      vaccination_frequency: 1,
    },
    VaccineChatbot: { vaccination_regular_check_id: 951 },
    VaccineResultAdvice: { vaccination_regular_check_id: 951 },
    VaccineReadQrScreen: dose,
    VenueDetailsConfirmation: chosenVenue,
    VaccinationScheduleSelection: chosenVenue,
    VaccinationCalendarScheduleSelection: chosenVenue,
    ReservationConfirmation: {
      ...vaccineVenue,
      recordItem: {
        id: 1,
        title: '午前',
        date: '2030-01-07',
        slot_time: '10:00',
        reserved_slot: 1,
        max_slot_size: 9,
      },
    },
    CancelReservationConfirmation: { ...dose, vaccineRecordId: 902, IntervalDaysNextVaccination: 21 },

    NegativeCertificate: { test_record_id },
    AppointmentSchedule: testVenue,
    VenueNameInput: testVenue,
    ConfirmationOfReservation: {
      ...testVenue,
      scheduleSectionId: 1,
      dateTime: '2030-01-07T10:00:00+09:00',
      title: '午前',
    },
    ConfirmationReservationCode: { testRecord },
    ReservationChanging: { test_record_id },
    QuestionTestPCR: { test_record_id },
    CertificatePDF: { certPdfLink: `${url}/documents/negative-certificate.pdf` },
  };
}
