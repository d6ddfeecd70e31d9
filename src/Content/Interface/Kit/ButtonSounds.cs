using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>A button rustles under the pointer and thumps when it is pressed.</summary>
public sealed class ButtonSounds : Component
{
    private ISoundsManager? _sounds;
    private ButtonState _state;

    public void Construct(ISoundsManager? sounds = null) => _sounds = sounds;

    protected override void OnCreated() => Object.Require<Button>().StateChanged += Play;

    private void Play(ButtonState state)
    {
        if (state == ButtonState.Pressed) _sounds?.Play("ui.press");
        else if (state == ButtonState.Hovered && _state == ButtonState.Idle) _sounds?.Play("ui.hover");
        _state = state;
    }
}
