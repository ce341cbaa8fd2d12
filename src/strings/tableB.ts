/*
 * Joins the English table and a getter for the Spanish one, which may give undefined.
 */
import { lookUp } from "./lookUp";
import { spanish } from "./spanish";
import { english } from "./tableB.en";

export const strings = lookUp(english, () => spanish()?.tableB);
