using Arena.Engine.Interface;
using Arena.Engine.Reactive;
using Arena.Engine.Scenes;
using Arena.Game.UI.Binding;

namespace Arena.Game.UI.Views.Widgets;

/// <summary>Something that the player is given.</summary>
public sealed class ContentItemViewModel : ComponentViewModelBase
{
    public enum Rarity
    {
        Common = 1,
        Uncommon = 2,
        Rare = 4,
        Epic = 8,
        Legendary = 16,
    }

    [DataBinding("Rarity")]
    public IReactiveProperty<Rarity> ItemRarity { get; } = new ReactiveProperty<Rarity>(Rarity.Common);

    [DataBinding("IconSprite")]
    public IReactiveProperty<Sprite?> IconSprite { get; } = new ReactiveProperty<Sprite?>(null);

    [DataBinding("Amount")]
    public IReactiveProperty<int> Amount { get; } = new ReactiveProperty<int>(0);

    [DataBinding("ShowShardIcon")]
    public IReactiveProperty<bool> ShowShardIcon { get; } = new ReactiveProperty<bool>(false);

    [DataBinding("ShowAmountLabel")]
    public IReactiveProperty<bool> ShowAmountLabel { get; } = new ReactiveProperty<bool>(false);

    /// <summary>Where the item is to be seen. Written by the view.</summary>
    public IReactiveProperty<Transform?> ViewTransform { get; } = new ReactiveProperty<Transform?>(null);
}

public sealed record RaritySprite(ContentItemViewModel.Rarity Rarity, Sprite Sprite);

public sealed class ContentItemView : ComponentViewBase<ContentItemViewModel>
{
    public SceneObject RewardFront { get; set; } = null!;
    public SceneObject RewardBack { get; set; } = null!;
    public Image Icon { get; set; } = null!;
    public Label AmountLabel { get; set; } = null!;
    public Image RarityFront { get; set; } = null!;
    public Image RarityBack { get; set; } = null!;
    public SceneObject ShardIcon { get; set; } = null!;
    public List<RaritySprite> FrontSprites { get; set; } = [];
    public List<RaritySprite> BackSprites { get; set; } = [];

    public ContentItemViewModel.Rarity Rarity
    {
        set
        {
            RarityBack.Sprite = BackSprites.Find(sprite => sprite.Rarity == value)?.Sprite;
            RarityFront.Sprite = FrontSprites.Find(sprite => sprite.Rarity == value)?.Sprite;
        }
    }

    public Sprite? IconSprite
    {
        set => Icon.Sprite = value;
    }

    public int Amount
    {
        set => AmountLabel.Text = value.ToString();
    }

    public bool ShowShardIcon
    {
        set => ShardIcon.SetActive(value);
    }

    public bool ShowAmountLabel
    {
        set => AmountLabel.Object.SetActive(value);
    }

    public void Reveal(bool isRevealed)
    {
        RewardBack.SetActive(!isRevealed);
        RewardFront.SetActive(isRevealed);
    }

    protected override void OnBind() => ViewModel!.ViewTransform.Value = Transform;
}
