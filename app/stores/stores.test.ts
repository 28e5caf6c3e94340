import type { PatientModel, SuperCityRecord } from '@/api/rails/patientModel';
import { authReducer, type AuthAction, type AuthState } from './auth';
import { checkPCRReducer } from './checkPCR';
import { familyDoctorReducer } from './familyDoctor';
import { onlineMedicalReducer } from './onlineMedical';
import { authReducer as patientReducer, type PatientAction } from './patients';

const currentUser = { id: 7 };

test.each<[string, AuthState, AuthAction, AuthState]>([
  [
    'signing in keeps nothing of the state before',
    { initialized: false, mobileNumber: '090', currentUser, swipeToBack: true },
    { type: 'LOG_IN', token: 't', patientId: 3, fromAuthFlow: true },
    { initialized: true, token: 't', patientId: 3, fromAuthFlow: true },
  ],
  [
    'signing out',
    { initialized: true, token: 't', isVeltoUser: true },
    { type: 'LOG_OUT' },
    { initialized: true, fromAuthFlow: false },
  ],
  [
    'a mobile number ends the session',
    { initialized: true, token: 't' },
    { type: 'UPDATE_MOBILE_NUMBER', mobileNumber: '090' },
    { initialized: true, mobileNumber: '090' },
  ],
  [
    'a user without the sign-on flag keeps the held one',
    { initialized: true, token: 't', isSSOUser: true },
    { type: 'UPDATE_USER', currentUser },
    { initialized: true, token: 't', isSSOUser: true, currentUser },
  ],
  [
    'and one with it replaces it',
    { initialized: true, token: 't', isSSOUser: true },
    { type: 'UPDATE_USER', currentUser, isSSOUser: false },
    { initialized: true, token: 't', isSSOUser: false, currentUser },
  ],
  [
    'a user who comes after the log-out brings no token back',
    { initialized: true, fromAuthFlow: false },
    { type: 'UPDATE_USER', currentUser: { id: 7, authentication_token: 't' } },
    { initialized: true, fromAuthFlow: false },
  ],
])('session: %s', (_, state, action, expected) => {
  expect(authReducer(state, action)).toEqual(expected);
});

const [taro, hanako, jiro] = [{ id: 1 }, { id: 2 }, { id: 3 }];
const newHanako = { id: 2, first_name: '花子' };
const idAsText = '2' as unknown as number;

test.each<[string, PatientAction, PatientModel[]]>([
  ['an update stays in its place', { type: 'UPDATE', patients: [newHanako] }, [taro, newHanako, jiro]],
  ['an update adds nobody', { type: 'UPDATE', patients: [{ id: 4 }] }, [taro, hanako, jiro]],
  [
    'an id in text form matches no update',
    { type: 'UPDATE', patients: [{ id: idAsText }] },
    [taro, hanako, jiro],
  ],
  ['but it deletes', { type: 'DELETE', patients: { id: idAsText } }, [taro, jiro]],
])('patients: %s', (_, action, expected) => {
  expect(patientReducer({ patients: [taro, hanako, jiro] }, action).patients).toEqual(expected);
});

test('leaving the super city reaches the patient records that screens hold', () => {
  const held: PatientModel = { id: 1, super_city: { id: 5, name: '市' } satisfies SuperCityRecord };
  const state = { patients: [held] };
  const next = patientReducer(state, { type: 'UNREGISTER_SUPER_CITY' });
  expect(held.super_city).toBeUndefined();
  expect(next).not.toBe(state);
});

test('family doctors are added and removed in the entry of their member alone', () => {
  const first = { id: 1, hospital_name: '', lat: 0, lng: 0 };
  const second = { ...first, id: 2 };
  const entries = [taro, hanako].map((patient) => ({ patient, privateDoctors: [first] }));
  const change = (type: 'ADD_PRIVATE_DOCTOR' | 'REMOVE_PRIVATE_DOCTOR', selectedPatient?: PatientModel) =>
    familyDoctorReducer(
      { privateDoctorsList: entries },
      { type, selectedPatient, privateDoctor: type === 'ADD_PRIVATE_DOCTOR' ? second : first },
    ).privateDoctorsList;
  expect(change('ADD_PRIVATE_DOCTOR', newHanako)).toEqual([
    entries[0],
    { patient: newHanako, privateDoctors: [first, second] },
  ]);
  expect(change('REMOVE_PRIVATE_DOCTOR', taro)).toEqual([{ patient: taro, privateDoctors: [] }, entries[1]]);
  expect(change('REMOVE_PRIVATE_DOCTOR')).toEqual(entries);
});

test('online care for another member begins without the choices of the one before', () => {
  const kept = { customerStripe: 'c', isSkipPreInterview: true };
  const booked = { ...kept, patient: taro, dateID: 3, pre_interview_id: 4 };
  const next = onlineMedicalReducer(booked, { type: 'UPDATE_PATIENT_SELECTED', patient: hanako });
  expect(next).toEqual({ ...kept, patient: hanako });
});

test('details that were saved late leave the member alone who was chosen meanwhile', () => {
  const person = { first_name: '', last_name: '', date_of_birth: '' };
  const state = { selectedPatientInfo: { ...person, id: 2, profile_pic: '/2.png' }, testRecords: [] };
  const save = (id: number) =>
    checkPCRReducer(state, {
      type: 'UPDATE_PATIENT_DETAILS',
      details: { ...person, id, postal_code: '1000001' },
    });
  expect(save(1)).toBe(state);
  expect(save(2).selectedPatientInfo).toMatchObject({ profile_pic: '/2.png', postal_code: '1000001' });
});
