using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>A button rustles under the pointer and thumps when it is pressed.</summary>
public sealed class ButtonSounds : Component
{
    private ISoundsManager? _sounds;
    private ButtonLookState _state;

    public void Construct(ISoundsManager? sounds = null) => _sounds = sounds;

    protected override void OnCreated() => Object.Require<Button>().StateChanged += Play;

    private void Play(ButtonLookState state)
    {
        if (state == ButtonLookState.Pressed) _sounds?.Play(Sfx.UiPress);
        else if (state == ButtonLookState.Hovered && _state == ButtonLookState.Idle) _sounds?.Play(Sfx.UiHover);
        _state = state;
    }
}
