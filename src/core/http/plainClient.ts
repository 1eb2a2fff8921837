import axios from 'axios';
import './errorJson';

/** An HTTP client for other companies. It sends neither the session nor any header of the app. */
export const createPlainClient = () => axios.create({ withCredentials: false });
