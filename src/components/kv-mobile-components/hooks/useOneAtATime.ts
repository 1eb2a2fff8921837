import { useState } from 'react';
import { oneAtATime } from '@/core/oneAtATime';

/** For whatever a button submits: `const submit = useOneAtATime()`, then `onPress={() => submit(save)}`. */
export const useOneAtATime = () => useState(oneAtATime)[0];
