import { get } from '../client/call';
import { factory } from '../client/factory';
import type { Named } from './patientModel';
import { tokenIfGiven, type ApiEnvelope, type ResultsEnvelope, type Token } from './rows';

type Titled = { id: number; title: string };

export const RelationShipApiFactory = factory({
  getRelationShip: (token: Token) =>
    get<ApiEnvelope<Titled[]>>('/relation_ships', { headers: tokenIfGiven(token) }),
});

export const AgeTypesApiFactory = factory({
  getAgeTypes: (token: Token) => get<ApiEnvelope>('/age_types', { headers: tokenIfGiven(token) }),
});

/** Why people leave the service. */
export const ReasonsApiFactory = factory({
  getReasons: (token: Token) => get<ApiEnvelope<Titled[]>>('/reasons', { headers: tokenIfGiven(token) }),
});

export const SpecialtyApiFactory = factory({
  specialtyListSpeciality: () => get<ApiEnvelope<Named[]>>('/specialities'),
});

export const AllergiesApiFactory = factory({
  getAllergies: (token: Token, search: string) =>
    get<ApiEnvelope<Named[]>>('/alergies', {
      query: [['search', search, 'given']],
      headers: tokenIfGiven(token),
    }),
});

export const PatientMedicinesApiFactory = factory({
  getPatientMedicines: (token: Token, page: number, search: string) =>
    get<ApiEnvelope<Named[]>>('/patient_medicines', {
      query: [
        ['page', page, 'given'],
        ['search', search, 'given'],
      ],
      headers: tokenIfGiven(token),
    }),
});

export const IllnessesApiFactory = factory({
  getIllnesses: (token: Token, page: number, search: string) =>
    get<ResultsEnvelope<Named[]>>('/illnesses', {
      query: [
        ['page', page, 'given'],
        ['search_keyword', search, 'given'],
      ],
      headers: tokenIfGiven(token),
    }),
});

export const MedicinesApiFactory = factory({
  getMedicines: (token: Token) => get('/medicines', { headers: tokenIfGiven(token) }),
});

export const AndroidVersionsApiFactory = factory({
  androidVersions: () => get('/android_versions'),
});
