using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.StarterPack;

public sealed class StarterPackHyperCasualViewModel : SkillOfferViewModelBase
{
    [DataBinding(nameof(StarterPackHyperCasualView.TimeLeft))]
    public IReactiveProperty<string> TimeLeft { get; } = new ReactiveProperty<string>("");

    public ContentItemViewModel NoAds { get; } = new();
}
