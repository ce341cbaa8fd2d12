/*
 * Joins the English and Spanish texts of this table into the one that screens read.
 */
import { lookUp } from "./lookUp";
import { spanish } from "./spanish";
import { english } from "./tableA.en";

/**
 * When the browser couldn't fetch the Spanish tables, this gives undefined. `Object.assign` skips
 * that, and the English texts remain.
 */
export const strings = lookUp(english, () => spanish()?.tableA);
