global using System.Numerics;
global using Arena.Engine;
global using Arena.Engine.Logging;
global using Arena.Engine.Physics;
global using Arena.Engine.Scenes;
global using Arena.Game.Foundation.Objects;
global using Arena.Rehearsal;
