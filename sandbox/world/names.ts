/** Whom and what the seeds speak of most. */

export const ANA = 101;
export const CLEO = 103;
export const DANA = 201;

export const MISSION = 401;
export const CHELSEA = 402;
export const BAYVIEW = 403;

export const LINE_COOK = 110;
export const DISHWASHER = 120;
export const BARTENDER = 200;
