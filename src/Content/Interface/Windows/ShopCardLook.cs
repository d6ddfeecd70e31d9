namespace Arena.Content.Interface.Windows;

/// <summary>The further right a card of the shop stands, the warmer its colours. The last one has a caption.</summary>
internal sealed class ShopCardLook(Image ground, SceneObject caption) : Component
{
    private static readonly (int Upper, int Lower)[] Grounds =
        [(0x35225F, 0x6C41A6), (0x54308F, 0x9A58B8), (0x853588, 0xD9608A), (0xC63A5E, 0xFF8A6B), (0xF2782B, 0xFFD84A)];

    protected override void OnEnabled()
    {
        var index = Object.SiblingIndex;
        var (upper, lower) = Grounds[Math.Min(index, Grounds.Length - 1)];
        ground.Sprite = PanelSprites.Pane(Color.FromHex(upper), Color.FromHex(lower), index + 2, rays: 0.17f);
        caption.SetActive(index == Object.Parent!.ChildCount - 1);
    }
}
