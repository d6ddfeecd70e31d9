global using System.Numerics;
global using Arena.Content;
global using Arena.Engine;
global using Arena.Game.Units;
