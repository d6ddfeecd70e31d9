global using System.Numerics;
global using Arena.Engine.Maths;
global using Arena.Engine.Scenes;
