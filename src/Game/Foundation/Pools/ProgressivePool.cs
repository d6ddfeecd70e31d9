namespace Arena.Game.Foundation.Pools;

/// <summary>Things that come back by themselves, however they are switched off.</summary>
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
