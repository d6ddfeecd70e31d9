/*
 * Shows a reward as a card with a front and a back, an icon, an amount and a rarity. The setters
 * receive the view model's values through its bindings, and OnBind hands the view's transform back
 * to the model. Turning the card is no part of the binding and goes through Reveal.
 */
namespace Arena.Game.UI.Views.Widgets;

public sealed record RaritySprite(ContentItemViewModel.Rarity Rarity, Sprite Sprite);

public sealed class ContentItemView : ComponentViewBase<ContentItemViewModel>
{
    public required SceneObject RewardFront { get; init; }
    public required SceneObject RewardBack { get; init; }
    public required Image Icon { get; init; }
    public required Label AmountLabel { get; init; }
    public required Image RarityFront { get; init; }
    public required Image RarityBack { get; init; }
    public required SceneObject ShardIcon { get; init; }
    public List<RaritySprite> FrontSprites { get; set; } = [];
    public List<RaritySprite> BackSprites { get; set; } = [];

    public ContentItemViewModel.Rarity Rarity
    {
        set
        {
            // A rarity without an entry in a list clears the sprite on that side instead of
            // keeping the former one.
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

    /// <summary>
    /// Switches both sides together, so that one is active and the other is not.
    /// </summary>
    public void Reveal(bool isRevealed)
    {
        RewardBack.SetActive(!isRevealed);
        RewardFront.SetActive(isRevealed);
    }

    protected override void OnBind() => Model.ViewTransform.Value = Transform;
}
