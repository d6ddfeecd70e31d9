global using Arena.Common.Metagame.Configuration;
global using Arena.Common.Metagame.Core;
global using Arena.Common.Metagame.State;
global using Arena.Common.Metagame.Utils;
