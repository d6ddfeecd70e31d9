using Arena.Game.Units.Movement;

namespace Arena.Game.Units;

/// <summary>One manager moves the units of all scenes.</summary>
internal sealed class UnitsMovementStart(Container container) : IInitializable
{
    private static readonly Template Manager = new("units movement", manager =>
    {
        manager.SurvivesSceneChange = true;
        manager.Add<UnitsMovementManager>();
    });

    public void Initialize() => container.Build(Manager).SetActive(true);
}
