using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Offers;

/// <summary>A line of an offer whose phrase names an amount. It is hidden while there is nothing of it.</summary>
public sealed class AmountLine(SceneObject line, LocalizedTextMeshController text)
{
    public int Amount
    {
        set
        {
            text.SetParameter($"{value}");
            line.SetActive(value > 0);
        }
    }
}
