/*
 * Draws a skill's remaining cooldown as a filling image and a number, rewriting the text only when
 * that number changes.
 */
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.UI.Windows.BattleInput;

/// <summary>A clock over a skill that has to rest.</summary>
public sealed class CooldownPanel
{
    /// <summary>
    /// The tenths written last. A remaining time is not negative, so -1 lets the first call
    /// through.
    /// </summary>
    private int _shownTenths = -1;

    public SceneObject? Panel { get; set; }
    public Image? CooldownImage { get; set; }
    public UpdatableText CooldownText { get; set; } = new();

    public bool IsActive
    {
        set => Panel?.SetActive(value);
    }

    /// <summary>Whole seconds, and tenths during the last one.</summary>
    public void SetCooldown(float progress, float duration)
    {
        if (CooldownImage is not null) CooldownImage.FillAmount = progress;
        var remaining = duration * (1 - Math.Clamp(progress, 0, 1));
        // 2.7 s gives 20 and shows 2; 0.44 s gives 4 and shows 0.4. 0.97 s rounds to 10, the same
        // as 1.5 s, so the 1 stays.
        var tenths = remaining >= 1 ? (int)remaining * 10 : (int)MathF.Round(remaining * 10);
        if (tenths == _shownTenths) return;
        _shownTenths = tenths;
        CooldownText.Update(remaining >= 1 ? $"{tenths / 10}" : $"{tenths / 10f:0.0}");
    }
}
