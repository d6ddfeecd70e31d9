using Arena.Engine.Interface.Pointer;

namespace Arena.Content.Interface.Kit;

public static class Panels
{
    /// <summary>Covers everything behind a popup and keeps the pointer from it. The popup fades away when it is hidden.</summary>
    public static SceneObject AddVeil(this SceneObject popup)
    {
        popup.Add<ExitFade>();
        var veil = popup.Put("veil", Place.Fill()).Showing(PanelSprites.Veil);
        veil.Add<PointerBlocker>();
        veil.Add<FadeMotion>();
        return veil;
    }

    /// <summary>A strip with a word on it, as wide as the object.</summary>
    public static Label AsTag(this SceneObject owner, string text, Color ground, Color color)
    {
        owner.Showing(PanelSprites.Strip(ground, PrintNoise.Seed(owner.Name)));
        return owner.AddWord("label", Place.Fill(12, 0, 12, 0), text, owner.Rectangle().Height * 0.57f, color);
    }

    /// <summary>A round mark with a few letters.</summary>
    public static Label AsBadge(this SceneObject owner, string text, Color ground)
    {
        owner.Showing(PanelSprites.Badge(ground));
        return owner.AddWord("label", Place.Fill(), text, owner.Rectangle().Height * 0.65f, Color.White);
    }

    /// <summary>A jagged star that shouts a discount.</summary>
    public static Label AsDiscount(this SceneObject owner, string text, float lean = 10)
    {
        owner.Showing(PanelSprites.Star(Inks.Coral));
        return owner.AddWord("label", Place.Fill(), text, owner.Rectangle().Height * 0.31f, Color.White, Letters.Inked).Leaning(lean);
    }
}
