using Arena.Game.Skills.Heroes.Throwables;

namespace Arena.Content.Combat;

/// <summary>Marks the floor where an enemy's bottle or grenade will land, for as long as it flies.</summary>
internal sealed class LandingWarning : Component
{
    /// <summary>
    /// What is thrown begins part of the way up its arc. The ring is full when it bursts, since the player times his dodge by that.
    /// </summary>
    private const float FlownShare = 0.89f;

    private SceneObject? _mark;

    public required float Radius { get; init; }

    protected override void OnCreated() => Object.Require<AbstractThrowableContainer>().Thrown += Mark;

    protected override void OnDestroyed()
    {
        if (_mark.IsAlive()) _mark.Destroy();
    }

    private void Mark(Vector3 point, float seconds)
    {
        _mark = new Template("landing warning", mark => mark.Add(new FloorMarker { Radius = Radius, FillTime = seconds * FlownShare }))
            .Build(World);
        _mark.Transform.Position = point;
        _mark.SetActive(true);
    }
}
