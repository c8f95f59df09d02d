export { AuthQuery, authQuery } from './auth-query';
export { AuthService, authService } from './auth-service';
