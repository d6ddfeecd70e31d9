using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.StarterPack;

public sealed class StarterPackHyperCasualViewModel : SkillOfferViewModelBase
{
    [DataBinding(nameof(StarterPackHyperCasualView.TimeLeft))]
    public IReactiveProperty<string> TimeLeft { get; } = new ReactiveProperty<string>("");

    [DataBinding(nameof(StarterPackHyperCasualView.HasSkill))]
    public IReactiveProperty<bool> HasSkill { get; } = new ReactiveProperty<bool>(true);

    public ContentItemViewModel NoAds { get; } = new();
}
