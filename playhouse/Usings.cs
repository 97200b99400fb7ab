global using Playhouse.Core;
global using Stage;
