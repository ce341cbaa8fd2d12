import { lookUp } from "./lookUp";
import { english } from "./tableA.en";
import { spanish } from "./tableA.es";

export const strings = lookUp(english, () => spanish);
