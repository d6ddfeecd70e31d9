using Arena.Engine.Input;
using Arena.Engine.Interface;

namespace Arena.Engine.Tests.Interface;

/// <summary>A canvas of 1920 x 1080 with a hand on the mouse. One pixel is one unit.</summary>
internal sealed class InterfaceFixture
{
    private readonly ScriptedInput _input = new();

    public InterfaceFixture()
    {
        Test.World.Drawing.PictureSize = new(1920, 1080);
        Test.World.Input.Device = _input;
        Canvas = InterfaceCanvas.Create(Test.World);
        Test.Step();
    }

    public TestWorld Test { get; } = new();
    public World World => Test.World;
    public InterfaceCanvas Canvas { get; }
    public ScriptedInput Input => _input;

    /// <summary>A child of the canvas with its lower left corner at a place.</summary>
    public SceneObject Put(string name, float x, float y, float width, float height, SceneObject? parent = null) =>
        (parent ?? Canvas.Object).Put(name, Place.LowerLeft(x, y, width, height));

    public void MoveTo(float x, float y)
    {
        _input.PointerPosition = new Vector2(x, 1080 - y);
        Test.Step();
    }

    public void Press()
    {
        _input.Hold(Key.MouseLeft);
        Test.Step();
    }

    public void LetGo()
    {
        _input.Release(Key.MouseLeft);
        Test.Step();
    }

    public void Click(float x, float y)
    {
        MoveTo(x, y);
        Press();
        LetGo();
    }
}
