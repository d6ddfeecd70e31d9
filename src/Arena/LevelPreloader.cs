using Arena.Content;
using Arena.Content.Cast;
using Arena.Content.Interface.Photos;
using Arena.Engine.Desktop;
using Arena.Game.App;

namespace Arena;

/// <summary>Does a level's slow work while the player can't see it, so that nothing appears late and no battle stutters.</summary>
/// <param name="blocks">Holds up the frame instead of letting others pass, so that a run shows the same on every machine.</param>
internal sealed class LevelPreloader(ArenaGame game, DesktopHost host, bool blocks) : ILevelPreloader
{
    private bool _hasMadeTheRest;

    public Task Begin()
    {
        var level = Task.WhenAll(host.Wardrobe.Prepare(game.NextCast), game.Set.Scenery.Get(game.NextPlace));
        if (blocks) level.Wait();
        if (!_hasMadeTheRest) game.World.Tasks.Run("Preparing the rest", () => MakeTheRest(level));
        _hasMadeTheRest = true;
        return level;
    }

    public async Task Finish()
    {
        await Begin();
        TakePhotos();
        host.Renderer.Preload([.. game.NextCast]);
        host.Renderer.WarmUp();
        host.Interface?.WarmUp();
        ProcessMemory.Compact();
    }

    /// <summary>
    /// A photo that no earlier start has kept holds up the frame in which it is taken, so all postcards are taken at once.
    /// </summary>
    private void TakePhotos()
    {
        if (host.Interface?.Album is not { } album) return;
        foreach (var postcard in LocationSprites.Photos(game.Set.Scenery)) album.Find(postcard);
        album.TakeAll();
    }

    /// <summary>Stand, films and photos may show any figure. Arenas take much longer, and are built when their level is near.</summary>
    private async Task MakeTheRest(Task firstLevel)
    {
        await firstLevel;
        _ = game.Set.Sounds.Make(game.World.Logger);
        _ = host.Wardrobe.Prepare(Roster.All);
    }
}
