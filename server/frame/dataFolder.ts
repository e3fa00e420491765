/** Where the server keeps what it is told and what it has drawn. */
export const dataFolder = process.env.PAIRLO_DATA ?? '.data';
