import { createAction, createReducer, isAnyOf } from "@reduxjs/toolkit";
import type { ReferenceView } from "#/domain/profile/references";
import type { ExperienceEntry, SignDocsAttributes, SignUpProfile } from "#/domain/records/signUp";
import { strings } from "#/strings/tableA";
import { setterOf } from "../setter";

/** What an approved worker does before the first gig, in this order. */
export const userActivationStepsArray = [
  strings.w9_tax_title,
  strings.insurance_coverage_title,
  strings.payment_method_title,
  strings.sign_documents_title,
] as const;

type OnboardingState = {
  /** A page of `SIGN_UP_STEP`. Null while nobody signs up. */
  registrationPage: number | null;
  activationStep: string;
  profile: SignUpProfile;
  experiences: ExperienceEntry[];
  references: ReferenceView[];
  signDocsAttributes: SignDocsAttributes;
  /** Of the advertisement that led the worker here. */
  recruiticsUrlParams: string | null;
};

export const noAnswers: OnboardingState = {
  registrationPage: null,
  activationStep: userActivationStepsArray[0],
  profile: {},
  experiences: [],
  references: [],
  signDocsAttributes: {},
  recruiticsUrlParams: null,
};

const answer = setterOf<OnboardingState>();

const answers = {
  setRegistrationPage: answer("SET_REGISTRATION_PAGE", "registrationPage"),
  setActivationStep: answer("SET_ACTIVATION_STEP", "activationStep"),
  addReference: answer("ADD_REFERENCE", "references"),
  /** All of them in one step, so that an editor never finds half of the list. */
  setExperiences: answer("SET_EXPERIENCES", "experiences"),
  setSignDocsAttributes: answer("SET_SIGN_DOCS_ATTRIBUTES", "signDocsAttributes"),
  setRecruiticsUrlParams: answer("SET_RECRUITICS_URL_PARAMS", "recruiticsUrlParams"),
};

export const OnboardingActions = {
  ...answers,
  /** Adds to what the earlier pages asked. */
  setProfile: createAction<SignUpProfile>("SET_PROFILE"),
  addExperience: createAction<ExperienceEntry>("ADD_EXPERIENCE"),
  updateExperience: createAction<ExperienceEntry & { index: number }>("UPDATE_EXPERIENCE"),
  clearWorkHistoryData: createAction("CLEAR_WORKHISTORY_DATA"),
  /** What the device keeps stays there until the sign-out. */
  clearOnBoardingData: createAction("CLEAR_ONBOARDING_DATA"),
};

/** The answers of an unfinished sign-up, which the device keeps too. */
export const onboarding = createReducer(noAnswers, (on) =>
  on
    .addCase(OnboardingActions.setProfile, ({ profile }, { payload }) => {
      Object.assign(profile, payload);
    })
    .addCase(OnboardingActions.addExperience, ({ experiences }, { payload }) => {
      experiences.push(payload);
    })
    .addCase(OnboardingActions.updateExperience, ({ experiences }, { payload }) => {
      const { index, ...entry } = payload;
      experiences[index] = entry;
    })
    .addCase(OnboardingActions.clearWorkHistoryData, (state) => {
      state.experiences = noAnswers.experiences;
    })
    .addCase(OnboardingActions.clearOnBoardingData, (state) => {
      const { activationStep, signDocsAttributes, recruiticsUrlParams } = state;
      return { ...noAnswers, activationStep, signDocsAttributes, recruiticsUrlParams };
    })
    .addMatcher(isAnyOf(...Object.values(answers)), (state, { payload }) =>
      Object.assign(state, payload),
    ),
);

/** Where the bar above a page of the sign-up stands, from 0 to 3. */
export const registrationStep = (page: number | null) => [0, 0, 1, 1, 2, 3, 3][page ?? 0] ?? 0;
