/** To be called when a finger begins to drag. Phones forget the press that it began with by themselves. */
export function forgetPress() {}
