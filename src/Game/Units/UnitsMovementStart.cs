using Arena.Engine.Composition;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Settings;
using Arena.Game.Units.Movement;
using Arena.Game.Units.Stats;
using Arena.Game.Units.Webs;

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
