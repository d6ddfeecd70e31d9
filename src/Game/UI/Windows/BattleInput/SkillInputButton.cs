using Arena.Engine.Interface.Pointer;

namespace Arena.Game.UI.Windows.BattleInput;

/// <summary>A button that says in every frame that it is held. Who slides off it lets go, and so does a pause.</summary>
public sealed class SkillInputButton : Component, IUpdate, IPointerDown, IPointerUp, IPointerExit
{
    private bool _pressed;

    public event Action? OnPress;
    public event Action? OnRelease;

    public void OnPointerDown(PointerEvent pointer) => _pressed = true;
    public void OnPointerUp(PointerEvent pointer) => LetGo();
    public void OnPointerExit(PointerEvent pointer) => LetGo();

    public void Update(float deltaTime)
    {
        if (World.Clock.IsPaused) _pressed = false;
        if (_pressed) OnPress?.Invoke();
    }

    protected override void OnDisabled() => _pressed = false;

    private void LetGo()
    {
        if (!_pressed) return;
        _pressed = false;
        OnRelease?.Invoke();
    }
}
