global using Arena.Common.Metagame.Configuration;
global using Arena.Common.Metagame.Core;
global using Arena.Common.Metagame.Services;
global using Arena.Common.Metagame.State;
global using Arena.Common.Metagame.Utils;
global using Xunit;
