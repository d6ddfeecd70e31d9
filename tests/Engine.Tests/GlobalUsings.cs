global using System.Numerics;
global using Arena.Engine.Drawing;
global using Arena.Engine.Logging;
global using Arena.Engine.Maths;
global using Arena.Engine.Physics;
global using Arena.Engine.Scenes;
global using Xunit;
