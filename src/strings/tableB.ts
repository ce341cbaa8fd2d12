import { lookUp } from "./lookUp";
import { english } from "./tableB.en";
import { spanish } from "./tableB.es";

export const strings = lookUp(english, () => spanish);
