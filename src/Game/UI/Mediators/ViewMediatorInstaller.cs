/*
 * Binds the helpers that the mediators share, then runs the registrations that each window brings
 * along in its content, all against one container. A mediator registered with its window needs no
 * line here, while a helper that several of them resolve does.
 */
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Mediators;

/// <summary>Binds the mediators that the windows were registered with, and what several of them share.</summary>
public sealed class ViewMediatorInstaller(UIContent content) : IInstaller
{
    public void Install(Container container)
    {
        container.Single<GameCursor>();
        container.Single<RewardedButton>();
        container.Single<ResourceFlight>();
        container.Getter(asking => new ContentItemViewModelFactory(
            asking.Resolve<IConfigProviderService>().Get<ResourcesViewSettings>(), asking.Resolve<ILogger>()));
        container.Single<HeroSprites>();
        container.Single<SkillPreviews>();
        container.Single<StoreOffers>();
        container.Single<OfferedSkills>();
        container.Single<OneTimeOffers>();
        container.Single<TrialSkills>();
        container.Single<SkillCooldowns>();
        // One window may bring several registrations, so the lists are flattened.
        foreach (var mediator in content.Windows.SelectMany(window => window.Mediators)) mediator(container);
    }
}
