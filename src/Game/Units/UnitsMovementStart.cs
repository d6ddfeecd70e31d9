using Arena.Game.Units.Movement;

namespace Arena.Game.Units;

/// <summary>Makes the one manager that moves the units of all scenes before the first unit spawns.</summary>
internal sealed class UnitsMovementStart(Container container) : IInitializable
{
    public void Initialize() => container.Resolve<UnitsMovementManager>().Object.SurvivesSceneChange = true;
}
