namespace Arena.Engine.Drawing;

/// <summary>A picture of figures or of a place that is taken when the interface first shows it.</summary>
/// <param name="Name">Photos of one name are the same picture.</param>
/// <param name="SetScene">Adds what is to be seen, and the camera that sees it.</param>
public sealed record Photo(string Name, int Width, int Height, Action<SceneObject> SetScene)
{
    /// <summary>Of the code that sets the scene: another build of it takes the photo anew.</summary>
    public Type Author => SetScene.Method.DeclaringType!;

    public Vector2 Size => new(Width, Height);
}
