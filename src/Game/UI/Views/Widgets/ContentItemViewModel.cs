/*
 * Holds what a reward card shows, as reactive properties bound by name to setters of
 * ContentItemView. Data flows from here to the view except for ViewTransform, which the view fills
 * on binding and which starts as null.
 */
namespace Arena.Game.UI.Views.Widgets;

/// <summary>Something that the player is given.</summary>
public sealed class ContentItemViewModel : ComponentViewModelBase
{
    /// <summary>
    /// Each value is a single bit, so rarities can be told apart in a mask. No member is zero, so
    /// default(Rarity) is none of them.
    /// </summary>
    public enum Rarity
    {
        Common = 1,
        Uncommon = 2,
        Rare = 4,
        Epic = 8,
        Legendary = 16,
    }

    [DataBinding(nameof(ContentItemView.Rarity))]
    public IReactiveProperty<Rarity> ItemRarity { get; } = new ReactiveProperty<Rarity>(Rarity.Common);

    [DataBinding(nameof(ContentItemView.IconSprite))]
    public IReactiveProperty<Sprite?> IconSprite { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding(nameof(ContentItemView.Amount))]
    public IReactiveProperty<int> Amount { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(ContentItemView.ShowShardIcon))]
    public IReactiveProperty<bool> ShowShardIcon { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(ContentItemView.ShowAmountLabel))]
    public IReactiveProperty<bool> ShowAmountLabel { get; } = new ReactiveProperty<bool>(false);

    /// <summary>Where the item is to be seen. Written by the view.</summary>
    public IReactiveProperty<Transform?> ViewTransform { get; } = new ReactiveProperty<Transform?>(null);
}
