import { AxiosError } from 'axios';

// Error reports contain errors as JSON. By default axios adds the whole request: cookies, passwords, card numbers.
AxiosError.prototype.toJSON = function toJSON(this: AxiosError) {
  const { message, code, config, response } = this;
  const path = config?.url?.split(/[?#]/)[0];
  return { message, status: response?.status, code, path, data: response?.data };
};
