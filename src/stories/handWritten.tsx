// The browser lists the stories in this order.
import './handWritten/modules';
import './handWritten/components';
import './handWritten/screens';
import './exerciseScreens';
import './handWritten/experiments';
import './handWritten/others';
import './exercises';
import './community';
import './feed';
import './headers';
import './profile';
import './resources';
import './app';
import './design';
