namespace Arena.Game.Foundation.Pools;

/// <summary>Its objects return by themselves whenever they are deactivated.</summary>
public sealed class ProgressivePool : Pool<OldPoolObject>
{
    public override OldPoolObject Spawn()
    {
        var spawned = base.Spawn();
        spawned.Reset();
        return spawned;
    }

    protected override OldPoolObject Instantiate()
    {
        var made = base.Instantiate();
        made.InitPool(this);
        return made;
    }
}
