/*
 * Feeds scripted keys to a KeyboardInputManager and listens to the signals it fires on a
 * SignalBus. Button signals end up in _heard as "action state", while _direction keeps the latest
 * stick direction. The tests advance time through Step, which runs a world frame and then the
 * manager's LateTick, because the manager is called by hand here. HoldDelay is 0.25 seconds, or 15
 * frames, which divides a tap from a hold.
 */
using Arena.Engine.Input;
using Arena.Engine.Signals;
using Arena.Game.Foundation.Input;

namespace Arena.Game.Tests.Foundation;

public class InputManagerTests
{
    private readonly World _world = new();
    private readonly ScriptedInput _player = new();
    private readonly List<string> _heard = [];
    private readonly KeyboardInputManager _input;
    private Vector2 _direction;

    public InputManagerTests()
    {
        _world.Input.Device = _player;
        var bus = new SignalBus(_world.Logger);
        bus.Declare<ButtonInputSignal>();
        bus.Declare<DirectionInputSignal>();
        bus.Subscribe<ButtonInputSignal>(signal => _heard.Add($"{signal.ActionName} {signal.State}"));
        bus.Subscribe<DirectionInputSignal>(signal => _direction = signal.Direction);
        var settings = new PlayerInputSettings
        {
            HoldDelay = 0.25f,
            KeyboardControls = [new("Left", Key.A), new("Right", Key.D), new("Up", Key.W), new("Down",
                Key.S), new("Attack", Key.MouseLeft), new("Attack", Key.J)],
        };
        _input = new(bus, new ConfigProviderService(new SaveLoadConfigService([new("InputSettings", settings)])), _world);
    }

    /// <summary>
    /// 5 frames are about 0.08 seconds and end in RELEASE; 20 frames are about 0.33 seconds, past
    /// the hold delay, so HOLD takes the place of RELEASE.
    /// </summary>
    [Theory]
    [InlineData(5, "Attack PRESS, Attack RELEASE, Attack None")]
    [InlineData(20, "Attack PRESS, Attack HOLD, Attack None")]
    public void A_key_is_tapped_or_held(int frames, string expected)
    {
        _player.Hold(Key.MouseLeft);
        Step(frames);
        _player.Release(Key.MouseLeft);
        Step(3);
        Assert.Equal(expected, string.Join(", ", _heard));
    }

    [Fact]
    public void An_action_lasts_until_its_last_key_is_let_go()
    {
        _player.Hold(Key.MouseLeft);
        _player.Hold(Key.J);
        Step(20);
        // The mouse button is still down, so letting go of J must fire nothing. The action ends
        // with the second release below.
        _player.Release(Key.J);
        Step(5);
        Assert.Equal(["Attack PRESS", "Attack HOLD"], _heard);

        _player.Release(Key.MouseLeft);
        Step(1);
        Assert.Equal("Attack None", _heard[^1]);
    }

    [Fact]
    public void Keys_stand_for_the_stick()
    {
        _player.Hold(Key.W);
        _player.Hold(Key.D);
        Step(1);
        // The two axes are set independently and the diagonal is not normalised: its length is
        // about 1.41.
        Assert.Equal(new Vector2(1, 1), _direction);

        _player.Hold(Key.A);
        Step(1);
        // With Left and Right both down the horizontal axis is -1 and not 0, so opposite keys do
        // not cancel out here.
        Assert.Equal(new Vector2(-1, 1), _direction);

        _player.Release(Key.A);
        _player.Release(Key.D);
        _player.Release(Key.W);
        Step(2);
        Assert.Equal(Vector2.Zero, _direction);
    }

    [Fact]
    public void A_button_finds_the_stick_where_it_points_in_the_same_frame()
    {
        var directions = new List<Vector2>();
        // Listens to the action state itself and copies _direction at that moment. The copy is
        // right only if the direction signal was fired before the button changed, although the
        // attack key went down first.
        _input.States.GetActionState("Attack").OnSetState += (_, _) => directions.Add(_direction);
        _player.Hold(Key.MouseLeft);
        _player.Hold(Key.S);
        Step(1);
        Assert.Equal([-Vector2.UnitY], directions);
    }

    /// <summary>The last enemy dies under a held button, and the buttons are taken away before it is let go.</summary>
    [Fact]
    public void After_a_reset_the_first_press_counts_again()
    {
        _input.Press("Ultimate");
        Step(1);
        _input.States.Reset();
        _heard.Clear();

        // A full second passes without input. The exact list below also rules out a late HOLD or
        // None from the press before the reset.
        Step(60);
        // Press fires its signal within the call, so no step is needed before the check.
        _input.Press("Ultimate");

        Assert.Equal(["Ultimate PRESS"], _heard);
    }

    /// <summary>Its release would start a skill while time stands still, or surprise the player after it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pause_lets_go_of_a_button_which_counts_again_from_its_next_press(bool isReleasedMeanwhile)
    {
        _player.Hold(Key.J);
        _player.Hold(Key.W);
        Step(2);
        _world.Clock.IsPaused = true;
        Step(2);
        if (isReleasedMeanwhile) _player.Release(Key.J);
        Step(2);
        // W is still held, yet the stick must read zero during the pause. It comes back afterwards
        // without a new press, unlike a button.
        Assert.Equal(Vector2.Zero, _direction);

        _world.Clock.IsPaused = false;
        // 20 frames exceed the hold delay. If J is still down in this case, it must nevertheless
        // give neither HOLD now nor RELEASE when it is let go.
        Step(20);
        Assert.Equal(Vector2.UnitY, _direction);
        _player.Release(Key.J);
        Step(2);
        Assert.Equal(["Attack PRESS", "Attack None"], _heard.Where(heard => heard.StartsWith("Attack")));

        _player.Hold(Key.J);
        Step(1);
        Assert.Equal("Attack PRESS", _heard[^1]);
    }

    [Fact]
    public void A_click_on_a_pause_menu_is_no_blow()
    {
        _world.Clock.IsPaused = true;
        _player.Hold(Key.MouseLeft);
        Step(3);
        // Press and release both fall within the pause, so nothing may be left over to fire once
        // time runs again.
        _player.Release(Key.MouseLeft);
        Step(1);
        _world.Clock.IsPaused = false;
        Step(3);
        Assert.Empty(_heard);
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            // The world frame comes first, so that LateTick works with the clock and the keys of
            // the current frame.
            _world.Loop.StepFrames(1);
            _input.LateTick();
        }
    }
}
