/** Whether requests to one server wait for each other: those that hang would hold up all others. */
export const hasFewConnections: boolean = false;
