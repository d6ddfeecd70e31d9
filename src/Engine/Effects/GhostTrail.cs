using Arena.Engine.Drawing;

namespace Arena.Engine.Effects;

/// <summary>
/// Leaves copies of a figure's pose behind whenever it is faster than anybody runs. One flat colour each; they dissolve into
/// printed dots, which survive overlapping limbs where blending does not.
/// </summary>
public sealed class GhostTrail : Component, ILateUpdate
{
    private const int GhostCount = 8;
    private const float Interval = 0.045f;
    private const float Life = 0.26f;

    /// <summary>Metres a second over the ground.</summary>
    private const float SlowestDash = 7.5f;

    /// <summary>A ghost inside its own body would only dirty it.</summary>
    private const float NearestDistance = 0.4f;

    private static readonly Color[] Colors = [Color.FromHex(0x35C8D8), Color.FromHex(0x7A62E0)];

    private readonly Ghost[] _ghosts = new Ghost[GhostCount];
    private Vector3 _place;
    private int _next;
    private float _wait;

    /// <summary>Whose ghosts they are.</summary>
    public required FigureRenderer Body { get; init; }

    public void LateUpdate(float deltaTime)
    {
        var way = (Body.Transform.Position - _place).Flat();
        _place = Body.Transform.Position;
        _wait -= deltaTime;
        if (way.Length() > SlowestDash * deltaTime && _wait <= 0) Leave();
        foreach (ref var ghost in _ghosts.AsSpan()) Fade(ref ghost, deltaTime);
    }

    protected override void OnEnabled() => _place = Body.Transform.Position;

    protected override void OnDisabled()
    {
        foreach (var ghost in _ghosts) ghost.Figure?.Object.SetActive(false);
    }

    protected override void OnDestroyed()
    {
        foreach (var ghost in _ghosts) ghost.Figure?.Object.Destroy();
    }

    private void Leave()
    {
        _wait = Interval;
        ref var ghost = ref _ghosts[_next++ % GhostCount];
        ghost.Figure ??= MakeFigure();
        if (!ReferenceEquals(ghost.Figure.Figure, Body.Figure)) ghost.Figure.Figure = Body.Figure;
        ghost.Figure.Hold(Body.Bones);
        ghost.Color = Colors[_next % Colors.Length];
        ghost.Age = 0;
        ghost.Figure.Flat = Color.Clear;
        ghost.Figure.Object.SetActive(true);
    }

    private void Fade(ref Ghost ghost, float deltaTime)
    {
        if (ghost.Figure is not { IsRunning: true } figure) return;
        ghost.Age += deltaTime;
        if (ghost.Age > Life)
        {
            figure.Object.SetActive(false);
            return;
        }

        var isClear = (figure.Joint(Animation.Bone.Hips) - Body.Joint(Animation.Bone.Hips)).Length() > NearestDistance;
        figure.Flat = ghost.Color.WithAlpha(isClear ? 0.8f * (1 - ghost.Age / Life) : 0);
    }

    /// <summary>A root of its own: ghosts stay where they were left.</summary>
    private FigureRenderer MakeFigure()
    {
        var figure = new FigureRenderer(Body.Figure) { HasShadow = false };
        new SceneObject(World, $"{Object.Name}'s ghost").Add(figure);
        return figure;
    }

    private struct Ghost
    {
        public FigureRenderer? Figure;
        public Color Color;
        public float Age;
    }
}
