namespace Arena.Content.Demonstrations;

/// <summary>A fighter whom the camera keeps in the picture, until a blow has thrown him so far that the hero would become small.</summary>
internal sealed class Subject(IUnit unit, IUnit hero)
{
    /// <summary>Seconds for which the camera follows a victim wherever he flies, and in which it lets go of him after that.</summary>
    private const float FollowTime = 0.3f, FadeTime = 0.4f;

    /// <summary>Metres from the hero, as the camera sees them: to the side, towards the camera and away from it.</summary>
    private const float SideReach = 2.7f, NearReach = 2.5f, FarReach = 9;

    private readonly FigureRenderer _figure = FigureOf(unit), _heroFigure = FigureOf(hero);
    private int _health = unit.State.Health.Value;
    private float _sinceHurt = float.NegativeInfinity;
    private float _weight = 1;
    private Vector3 _way = FigureOf(unit).Middle - FigureOf(hero).Middle;
    private Vector3 _origin = FigureOf(hero).Middle;

    /// <summary>His chest, or the hero's once he no longer counts.</summary>
    public Vector3 Point => _origin + _way * _weight + Vector3.UnitY * 0.15f;

    /// <summary>Large figures get a little more room, but still look large.</summary>
    public float Size => MathF.Sqrt(_figure.Figure.Proportions.Scale);

    public void Update(float seconds, Quaternion view)
    {
        if (!unit.IsAlive() || !hero.IsAlive()) return;
        _origin = _heroFigure.Middle;
        _way = _figure.Middle - _origin;
        _sinceHurt = unit.State.Health.Value < _health ? 0 : _sinceHurt + seconds;
        _health = unit.State.Health.Value;

        var seen = Vector3.Transform(_way, Quaternion.Inverse(view));
        var isGone = _sinceHurt > FollowTime && (_weight < 1 || MathF.Abs(seen.X) > SideReach || seen.Z is < -NearReach or > FarReach);
        _weight = Math.Clamp(_weight + (isGone ? -seconds : seconds) / FadeTime, 0, 1);
    }

    private static FigureRenderer FigureOf(IUnit unit) => unit.Body.Transform.Object.GetInChildren<FigureRenderer>()!;
}
