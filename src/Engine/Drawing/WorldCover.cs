namespace Arena.Engine.Drawing;

/// <summary>Marks a picture of the interface that fills the window. While one is shown, the main camera's view is not drawn.</summary>
public sealed class WorldCover : DrawnComponent;
