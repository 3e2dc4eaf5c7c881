/** The data owner code under which the travel information knows our own lines. */
export const ownOperator = 'VELUNO';
