using Arena.Game.Skills.Heroes.Throwables;

namespace Arena.Content.Combat;

/// <summary>Marks the floor where an enemy's bottle or grenade will land, for as long as it flies.</summary>
internal sealed class LandingWarning : Component
{
    private SceneObject? _mark;

    public required float Radius { get; init; }

    protected override void OnCreated() => Object.Require<AbstractThrowableContainer>().Thrown += Mark;

    protected override void OnDestroyed()
    {
        if (_mark.IsAlive()) _mark.Destroy();
    }

    private void Mark(Vector3 point, float seconds)
    {
        _mark = new Template("landing warning", mark => mark.Add(new FloorMarker { Radius = Radius, FillTime = seconds * 0.8f }))
            .Build(World);
        _mark.Transform.Position = point;
        _mark.SetActive(true);
    }
}
