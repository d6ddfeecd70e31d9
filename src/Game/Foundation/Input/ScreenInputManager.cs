using Arena.Engine.Signals;

namespace Arena.Game.Foundation.Input;

/// <summary>The buttons and the stick on the screen say what is pressed.</summary>
public sealed class ScreenInputManager(SignalBus signalBus, IConfigProviderService configProviderService, World world)
    : AbstractInputManager(signalBus, configProviderService, world)
{
    public override bool IsKeyboard => false;

    protected override void OnTick()
    {
    }
}
