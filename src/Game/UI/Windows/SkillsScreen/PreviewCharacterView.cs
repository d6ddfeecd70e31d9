/*
 * Puts the values bound from PreviewCharacterViewModel straight into the label, the image and the
 * availability callbacks.
 */
namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>The selected hero on the stand, with his name.</summary>
public sealed class PreviewCharacterView : ScreenViewBase<PreviewCharacterViewModel>
{
    public Action? MakeAvailableEvent { get; init; }
    public Action? MakeDisabledEvent { get; init; }
    public required RawImage SkinImage { get; init; }
    public required Label NameLabel { get; init; }
    public required Rectangle CharacterPreviewRect { get; init; }
    public Vector2 HyperCasualCharacterPreviewRectPosition { get; init; }

    public bool IsAvailable
    {
        // Just one of the two callbacks is chosen; if that one is not set, nothing happens.
        set => (value ? MakeAvailableEvent : MakeDisabledEvent)?.Invoke();
    }

    public string Name
    {
        set => NameLabel.Text = value;
    }

    public PictureTarget? SkinTexture
    {
        set => SkinImage.Target = value;
    }

    /// <summary>
    /// The place is set anew whenever the view is enabled, whatever moved the rectangle before.
    /// </summary>
    protected override void OnEnabled() => CharacterPreviewRect.AnchoredPosition = HyperCasualCharacterPreviewRectPosition;
}
