global using System.Numerics;
global using Arena.Engine.Desktop.Drawing;
global using Arena.Engine.Desktop.Gpu;
global using Arena.Engine.Drawing;
global using Arena.Engine.Interface;
