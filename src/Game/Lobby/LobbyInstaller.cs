/*
 * Registers the services of the lobby with the container. Most are single objects offered through
 * their interfaces; the hero stand and the hints are made from templates.
 */
using Arena.Game.Foundation;
using Arena.Game.Login;
using Arena.Game.Tutorial;
using Arena.Game.UI.Hints;

namespace Arena.Game.Lobby;

/// <summary>The small services that the windows between the battles share.</summary>
public sealed class LobbyInstaller(Template standTemplate, Template hintServiceTemplate) : IInstaller
{
    public void Install(Container container)
    {
        container.Single<InventoryDecorator>().AsInterfaces();
        container.Single<DailyRewardsController>().AsInterfaces();
        container.Single<TutorialController>().AsInterfaces();
        container.Single<TriggerableActionsQueueController>().AsInterfaces();
        // Named under INeedInitialize too, because its camera is placed only in Initialize.
        container.Once(() => container.Build<UnitStand>(standTemplate)).As<IUnitStand>().As<INeedInitialize>();

        // Resolved during installation, so the popup parent must be registered before this runs.
        // The hints go under its parent, beside the popups and not among them.
        var canvas = container.Resolve<Transform>(WindowParents.Popups).Object.Parent;
        container.PlaceOnce<UIHintService>(hintServiceTemplate, canvas).AsInterfaces();
    }
}
