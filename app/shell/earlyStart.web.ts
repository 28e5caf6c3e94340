// A page is opened to be looked at: what it shows is asked for while the code that draws it still gets ready.
import './AppRoot';
