using Arena.Game.Foundation;
using Arena.Game.Units.Movement;
using Arena.Game.Units.Webs;

namespace Arena.Game.Units;

/// <summary>Units and their web lines. Needs the settings, the meta-game and somebody who builds the units' managers.</summary>
public sealed class UnitsInstaller : IInstaller
{
    private static readonly Template Movement = new("units movement", manager => manager.Add<UnitsMovementManager>());

    public void Install(Container container)
    {
        container.Getter<ILayersConfig>(asked => asked.Resolve<IConfigProviderService>().Get<LayersConfig>());
        container.Single<PlayerAttackPower>();
        container.Single<UnitFactory>().AsInterfaces();
        container.Single<MathWebSpawner>().AsInterfaces();
        container.PlaceOnce<UnitsMovementManager>(Movement);
        container.Single<UnitsMovementStart>().AsInterfaces();
    }
}
