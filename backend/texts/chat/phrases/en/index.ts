/*
 * Lists the English tables; at equal size and freshness, earlier ones win.
 */
import * as everyday from "./everyday";
import * as folks from "./folks";
import * as general from "./general";

export const tables = [general, folks, everyday];
