export { InternetConnectionTechnology } from './internet-connections';
export { InternetQuery, internetQuery } from './internet-query';
export { InternetService, internetService } from './internet-service';
