namespace Arena.Game.UI.Windows.LevelStrip;

/// <summary>Ground and number colour of a regular level.</summary>
public sealed record LevelIndicatorLook(Sprite Sprite, Color TextColor);

/// <summary>One level of the strip. Bosses and levels that promote a hero show their picture in place of a number.</summary>
public sealed class LevelPackProgressIndicatorView : ComponentViewBase<LevelPackProgressIndicatorViewModel>
{
    private const float FrameExcess = 40;
    private const float Gap = 10;

    // Indicators are reused and an unchanged value is not pushed again, so each setter needs the other's value.
    private LevelIndicatorState _state;
    private Sprite? _levelImage;

    public required Image Icon { get; init; }
    public required LevelIndicatorLook Complete { get; init; }
    public required LevelIndicatorLook Current { get; init; }
    public required LevelIndicatorLook Next { get; init; }
    public required Label LevelNumberText { get; init; }
    public required Rectangle CurrentFrame { get; init; }
    public required SceneObject BossText { get; init; }

    public LevelIndicatorState State
    {
        set
        {
            _state = value;
            Refresh();
        }
    }

    /// <summary>Null keeps the last one.</summary>
    public Sprite? LevelImage
    {
        set
        {
            _levelImage = value ?? _levelImage;
            Refresh();
        }
    }

    public int LevelNumber
    {
        set => LevelNumberText.Text = value.ToString();
    }

    private void Refresh()
    {
        var (isCurrent, isBoss) = (_state.HasFlag(LevelIndicatorState.Current), _state.HasFlag(LevelIndicatorState.Boss));
        var isSpecial = isBoss || _state.HasFlag(LevelIndicatorState.PromoCharacter);
        var look = _state.HasFlag(LevelIndicatorState.Complete) ? Complete : isCurrent ? Current : Next;
        var sprite = isSpecial && _levelImage is not null ? _levelImage : look.Sprite;
        CurrentFrame.Object.SetActive(isCurrent);
        BossText.SetActive(isBoss);
        LevelNumberText.Object.SetActive(!isSpecial);
        LevelNumberText.Color = look.TextColor;
        Icon.Sprite = sprite;
        Icon.SetNativeSize();
        CurrentFrame.Width = sprite.Size.X + FrameExcess;
        Object.Rectangle().SizeDelta = sprite.Size + new Vector2(Gap, 0);
    }
}
