import axios from 'axios';
import './redactErrors';

/** An HTTP client for other companies: without the session and without the app's headers. */
export const createPlainClient = () => axios.create({ withCredentials: false });
