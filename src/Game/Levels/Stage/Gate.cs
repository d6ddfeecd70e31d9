using Arena.Engine.Scenery;

namespace Arena.Game.Levels.Stage;

/// <summary>
/// The barrier of one entrance. Closing lets two posts rise out of the ground and the curtain after them; opening goes the other way.
/// It only shows whether enemies come: the hero is stopped by the gate's collider at any time.
/// </summary>
public sealed class Gate(Entrance entrance) : Component, IUpdate
{
    private const float Height = 2.5f;
    private const float PostHeight = Height + 0.4f;
    private const float PostsShare = 0.45f;
    private const float Duration = 0.7f;

    private static readonly Paint Foot = 0x3A2F52;
    private static readonly Paint Shaft = 0x574A78;
    private static readonly Paint Light = 0xFFD2E0;

    private SceneObject? _posts;
    private BarrierRenderer? _curtain;
    private float _raised;

    public Entrance Entrance => entrance;
    public bool IsClosed { get; private set; } = entrance.IsBarred;

    public void Close() => IsClosed = true;
    public void Open() => IsClosed = false;

    public void Update(float deltaTime)
    {
        var target = IsClosed ? 1 : 0;
        if (_raised == target) return;
        var step = deltaTime / Duration;
        _raised = Math.Clamp(_raised + (IsClosed ? step : -step), 0, 1);
        Show();
    }

    protected override void OnCreated()
    {
        _posts = new(Object, "posts");
        _posts.Add(new PropRenderer(BuildPosts) { HasShadow = false });
        _curtain = new() { Width = entrance.Width - 0.35f, Height = Height };
        Object.Add(_curtain);
        _raised = IsClosed ? 1 : 0;
        Show();
    }

    private void Show()
    {
        var posts = Math.Clamp(_raised / PostsShare, 0, 1);
        var curtain = Math.Clamp((_raised - PostsShare) / (1 - PostsShare), 0, 1);
        _posts!.Transform.LocalPosition = new(0, (posts - 1) * PostHeight, 0);
        _posts.SetActive(posts > 0);
        _curtain!.Strength = curtain;
        _curtain.IsEnabled = curtain > 0;
    }

    private void BuildPosts(Spot spot)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var x = side * (entrance.Width / 2 - 0.1f);
            spot.Box(x, 0, 0, 0.26f, 0.3f, 0.34f, Foot);
            spot.Box(x, 0.3f, 0, 0.15f, Height - 0.1f, 0.15f, Shaft);
            spot.Box(x, Height + 0.2f, 0, 0.22f, 0.16f, 0.22f, Light, glow: true);
        }
    }
}
