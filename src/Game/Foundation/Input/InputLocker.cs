namespace Arena.Game.Foundation.Input;

/// <summary>Keeps the pointer from every element of the interface. One unlocking ends it, however often it was locked.</summary>
public sealed class InputLocker(World world)
{
    public void Lock() => world.Interface.Pointer.IsEnabled = false;
    public void Unlock() => world.Interface.Pointer.IsEnabled = true;
}
