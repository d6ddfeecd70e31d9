/*
 * Plays a scripted pointer against the controls of the input popup and reads what arrives in the
 * view model. The constructor builds the popup on a 1920 by 1080 picture, binds it and runs one
 * frame; tests then move or press the pointer and step the loop. The cooldown test needs no
 * pointer and feeds its panel directly.
 */
using Arena.Engine.Input;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;

namespace Arena.Game.Tests.UI;

public class InputViewTests
{
    private readonly World _world = new();
    private readonly ScriptedInput _player = new();
    private readonly SceneObject _canvas;
    private readonly InputPopupViewModel _model = new();
    private readonly InputPopupView _view;

    public InputViewTests()
    {
        _world.Input.Device = _player;
        _world.Drawing.PictureSize = new(1920, 1080);
        _canvas = InterfaceCanvas.Create(_world).Object;
        var popup = _canvas.Put("input", Place.Fill());
        _view = popup.Add(new InputPopupView
        {
            RotationJoystick = popup.Put("pad", new(new(0.5f, 0), Vector2.One, Align.Center, default, default))
                .Add<RotationJoystick>(),
            Joystick = popup.Put("stick", Place.LowerLeft(0, 0, 200, 200)).Add<Stick>(),
            PreparedButtons = [new(AddSkill(popup), "Attack", "Strike")],
        });
        _view.Bind(_model);

        // The pointer meets what the last frame showed.
        _world.Loop.StepFrames(1);
    }

    [Fact]
    public void AStickThatIsHeldWhileThePopupCloses_PointsNowhere()
    {
        Point(new(190, 980));
        _player.Hold(Key.MouseLeft);
        _world.Loop.StepFrames(2);
        // The stick covers 200 by 200 in the lower left corner, so its centre is at (100, 980),
        // with y counted from the top. The pointer is 90 to the right of it, and 90 of a radius of
        // 100 gives 0.9.
        Assert.Equal(0.9f, _model.Direction.Value.X, 0.01f);

        _model.Hide.Execute(null);
        Assert.Equal(Vector2.Zero, _model.Direction.Value);
        _model.Show.Execute(null);
        // The mouse button is still held, so the reopened stick would jump back to 0.9 if it took
        // up the old touch.
        _world.Loop.StepFrames(2);
        Assert.Equal(Vector2.Zero, _model.Direction.Value);
    }

    [Fact]
    public void The_pad_turns_by_the_way_of_the_pointer()
    {
        Point(new(1100, 500));
        _player.Hold(Key.MouseLeft);
        _world.Loop.StepFrames(2);
        Point(new(1292, 308));
        _world.Loop.StepFrames(1);
        Assert.Equal(10, _model.Rotation.Value.X, 0.01f);
        Assert.Equal(3, _model.Rotation.Value.Y, 0.01f);
        // The pointer rests in this frame. Rotation is the way since the last frame, not since the
        // press, so it falls back to zero.
        _world.Loop.StepFrames(1);
        Assert.Equal(Vector2.Zero, _model.Rotation.Value);
    }

    [Fact]
    public void A_held_button_presses_in_every_frame_and_is_let_go_once()
    {
        var heard = new List<string>();
        var skill = new SkillInputViewModel();
        skill.Action.Value = "Strike";
        skill.IsVisible.Value = true;
        skill.Press.AddListener(_ => heard.Add("press"));
        skill.Release.AddListener(heard.Add);
        _model.Skills.Add(skill);
        Point(new(960, 540));
        _world.Loop.StepFrames(1);
        _player.Hold(Key.MouseLeft);
        _world.Loop.StepFrames(3);

        // Whoever slides off it lets go.
        Point(new(960, 900));
        // The pointer is now 360 below the centre of a button that reaches 50. Sliding off brings
        // the release, and letting go of the mouse afterwards must not add a second one.
        _world.Loop.StepFrames(2);
        _player.Release(Key.MouseLeft);
        _world.Loop.StepFrames(2);
        Assert.Equal(["press", "press", "press", "Strike"], heard);

        _model.Clear.Execute();
        Assert.False(_view.PreparedButtons[0].Button.Object.IsActive);
        Assert.False(skill.IsVisible.Value);
    }

    [Theory]
    [InlineData(0.26f, 5, "3")]
    [InlineData(0.5f, 2, "1")]
    [InlineData(0.78f, 2, "0.4")]
    [InlineData(1, 2, "0.0")]
    [InlineData(-1, 2, "2")]
    public void The_clock_counts_down(float progress, float duration, string expected)
    {
        var label = _canvas.Put("label", Place.Fill()).Add<Label>();
        var dial = _canvas.Put("dial", Place.Fill()).Add<Image>();
        var panel = new CooldownPanel { CooldownText = new() { Text = label }, CooldownImage = dial };
        // What remains is (1 - progress) * duration: 0.26 of 5 leaves 3.7, cut to 3, while 0.78 of
        // 2 leaves 0.44, shown with a tenth as 0.4. Progress -1 would leave 4, but the text stops
        // at the duration of 2; the dial still receives -1.
        panel.SetCooldown(progress, duration);
        Assert.Equal((expected, progress), (label.Text, dial.FillAmount));
    }

    private static SkillInputView AddSkill(SceneObject popup)
    {
        var skill = popup.Put("skill", Place.Center(100, 100));
        return skill.Add(new SkillInputView { InputButton = skill.Add<SkillInputButton>() });
    }

    private void Point(Vector2 pixel) => _player.PointerPosition = pixel;
}
