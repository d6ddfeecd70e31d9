using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>A button rustles under the pointer and thumps when it is pressed.</summary>
public sealed class ButtonSounds : Component
{
    private ISoundsManager? _sounds;
    private ButtonLookState _state;

    /// <summary>Follows the thump when the click is complete.</summary>
    public string? ClickSound { get; set; }

    public void Construct(ISoundsManager? sounds = null) => _sounds = sounds;

    protected override void OnCreated()
    {
        var button = Object.Require<Button>();
        button.StateChanged += Play;
        button.Clicked += PlayClick;
    }

    private void PlayClick()
    {
        if (ClickSound is not null) _sounds?.Play(ClickSound);
    }

    private void Play(ButtonLookState state)
    {
        if (state == ButtonLookState.Pressed) _sounds?.Play(Sfx.UiPress);
        else if (state == ButtonLookState.Hovered && _state == ButtonLookState.Idle) _sounds?.Play(Sfx.UiHover);
        _state = state;
    }
}
