global using Stage;
global using Playhouse.Core;
