namespace Arena.Game.UI.Views.Widgets;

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
