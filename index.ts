import './src/platform/install';

import { registerRootComponent } from 'expo';
import { usersService } from './src/data-access/user/users-service';
import { App } from './src/shell/app';

usersService.configureAuth();
registerRootComponent(App);
