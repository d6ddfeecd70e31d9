using Arena.Engine.Interface;
using Arena.Engine.Interface.Clips;

namespace Arena.Engine.Tests.Interface;

public class ClipTests
{
    private readonly InterfaceFixture _stage = new();
    private readonly SceneObject _window;
    private readonly Listener _listener;

    public ClipTests()
    {
        _window = _stage.Put("window", 0, 0, 100, 100);
        _window.Put("bar", Place.Fill()).Add<Image>();
        _listener = _window.Add<Listener>();
    }

    private static InterfaceClip Fill(bool loops = false) => new InterfaceClip("fill", 0.1f) { Loops = loops }
        .Fill("bar", Curve.Linear((0, 0), (0.1f, 1))).Call(0, "Begin").Call(0.05f, "Pass", 7).Call(0.1f, "Finish");

    private float Amount => _window.FindChild("bar")!.Require<Image>().FillAmount;

    [Fact]
    public void A_long_frame_skips_no_call()
    {
        var player = _window.Add<ClipPlayer>();
        player.Clip = Fill();
        player.Play();
        _stage.World.Loop.Step(1);
        Assert.Equal(["begin", "pass 7", "finish"], _listener.Heard);
        Assert.Equal(1, Amount);
        Assert.False(player.IsPlaying);

        player.Clip.Sample(_window, 0.05f);
        Assert.Equal(0.5f, Amount, 3);
        Assert.Equal(3, _listener.Heard.Count);
    }

    [Fact]
    public void A_looping_clip_calls_in_every_pass_at_its_speed()
    {
        var player = _window.Add<ClipPlayer>().Add(Fill(loops: true));
        player["fill"].Speed = 2;
        player.Play("fill");
        _stage.World.Loop.Step(0.11f);
        Assert.Equal(["begin", "pass 7", "finish", "begin", "pass 7", "finish", "begin"], _listener.Heard);
        Assert.Equal(0.2f, Amount, 3);
        player.Stop();
        Assert.Equal(0.2f, Amount, 3);
        Assert.Equal(0, player["fill"].NormalizedTime);
    }

    [Fact]
    public void A_switch_keeps_its_state_while_hidden_and_plays_only_changes()
    {
        var animator = _window.Add<StateAnimator>().Add(new("Show", Fill()));
        Assert.Equal("Show", animator.Parameters[0]);
        Assert.Equal(0, Amount);
        animator.SetBool("Show", true);
        _stage.Test.Step(3);
        Assert.Equal(0.5f, Amount, 2);
        animator.SetBool("Show", false);
        _stage.Test.Step(2);
        Assert.Equal(1 / 6f, Amount, 2);

        _window.SetActive(false);
        animator.SetBool("Show", true);
        _window.SetActive(true);
        Assert.Equal(1, Amount);
    }

    private sealed class Listener : Component
    {
        public List<string> Heard { get; } = [];

        public void Begin() => Heard.Add("begin");
        public void Pass(int number) => Heard.Add($"pass {number}");
        public void Finish() => Heard.Add("finish");
    }
}
