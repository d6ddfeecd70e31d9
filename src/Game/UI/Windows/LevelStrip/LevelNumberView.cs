/*
 * Switches two panels against each other, so that either the number or the boss sign is seen.
 * Construct has to run before Level is set, as the setter builds its phrase with the languages.
 */
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.LevelStrip;

/// <summary>A level's number in a phrase, or a boss sign in its place.</summary>
public sealed class LevelNumberView : ComponentViewBase<LevelNumberViewModel>
{
    /// <summary>
    /// Null until Construct has run, whatever its type says.
    /// </summary>
    private LanguageController _languages = null!;

    public required Label LevelNumber { get; init; }
    public required LocalizedFrase LevelNumberLocalized { get; init; }
    public required SceneObject LevelPanel { get; init; }
    public required SceneObject BossPanel { get; init; }

    public int Level
    {
        set => LevelNumber.Text = LevelNumberLocalized.GetValue(_languages, value);
    }

    public bool IsBoss
    {
        set
        {
            LevelPanel.SetActive(!value);
            BossPanel.SetActive(value);
        }
    }

    public void Construct(LanguageController languages) => _languages = languages;
}
