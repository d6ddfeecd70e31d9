global using Arena.Engine.Desktop.Window;
global using Xunit;
