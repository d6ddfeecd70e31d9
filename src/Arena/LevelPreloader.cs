using Arena.Content;
using Arena.Content.Cast;
using Arena.Content.Demonstrations;
using Arena.Content.Heroes;
using Arena.Content.Interface.Photos;
using Arena.Engine.Desktop;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Game.App;

namespace Arena;

/// <summary>Does a level's slow work while the player can't see it, so that nothing appears late and no battle stutters.</summary>
/// <param name="blocks">Holds up the frame instead of letting others pass, so that a run shows the same on every machine.</param>
internal sealed class LevelPreloader(ArenaGame game, DesktopHost host, bool blocks) : ILevelPreloader
{
    /// <summary>By then the lobby has built its screen, and the fade still covers it.</summary>
    private const int FramesToBuildLobby = 2;

    private readonly SkillWarmUp _skills = new(game.World.Logger);
    private bool _hasMadeTheRest;

    private IEnumerable<HeroDefinition> NextHeroes => HeroList.All.IntersectBy(game.NextCast, hero => hero.Figure);

    public Task Begin()
    {
        game.World.Tasks.Run("Collecting again", AllowCollections);

        // Enemies who have left the arena make room for the reward screens.
        host.Renderer.Preload([.. game.World.Drawing.Of<FigureRenderer>().Cast<FigureRenderer>().Select(shown => shown.Figure)]);
        return MakeLevel();
    }

    public async Task Finish()
    {
        await BlockIfAsked(MakeLevel());

        // For photos and films.
        await BlockIfAsked(Attempt(host.Wardrobe.Prepare(Roster.All)));
        TakePhotos();
        host.Renderer.Preload(Cast());
        host.Renderer.WarmUp();
        host.Interface?.WarmUp();
        ProcessMemory.Compact();
        game.World.Tasks.Run("Settling the lobby", SettleLobby);
    }

    public void BeginBattle() => ProcessMemory.PutOffCollections();

    private async Task SettleLobby()
    {
        for (var frame = 0; frame < FramesToBuildLobby; frame++) await game.World.Tasks.NextFrame();
        await Settle();
    }

    /// <summary>The first collection may come at once. It would hold up the frame that opens the rewards, which has enough to do.</summary>
    private async Task AllowCollections()
    {
        await Task.Delay(TimeSpan.FromSeconds(0.5));
        ProcessMemory.AllowCollections();
        await Settle();
    }

    /// <summary>
    /// What is new and stays has to be moved twice, which takes a whole frame if much has gathered. Done now, it doesn't hold up one in
    /// which the player buys something.
    /// </summary>
    private async Task Settle()
    {
        for (var generation = 0; generation < GC.MaxGeneration; generation++)
        {
            await game.World.Tasks.NextFrame();
            ProcessMemory.CollectNew();
        }
    }

    private Task MakeLevel()
    {
        var pictures = Attempt(Task.WhenAll(host.Wardrobe.Prepare(game.NextCast), game.Set.Scenery.Get(game.NextPlace)));
        var level = Task.WhenAll([pictures, .. NextHeroes.Select(_skills.Start)]);
        if (!_hasMadeTheRest) game.World.Tasks.Run("Preparing the rest", () => MakeTheRest(pictures));
        _hasMadeTheRest = true;
        return level;
    }

    /// <summary>A figure or an arena that can't be made must not hold up the rest. The log names it all the same.</summary>
    private static async Task Attempt(Task work) => await work.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);

    /// <summary>Some enemies are drawn by chance when the level is built. All of them are in the world by now, switched off.</summary>
    private IReadOnlyList<FigureSpec> Cast()
    {
        var figures = new List<FigureRenderer>();
        game.World.Objects.FindAll(figures, includeInactive: true);
        return [.. game.NextCast.Union(figures.Select(renderer => renderer.Figure))];
    }

    public Task BlockIfAsked(Task work)
    {
        if (blocks) work.Wait();
        return work;
    }

    /// <summary>
    /// A photo that no earlier start has kept holds up the frame in which it is taken, so the slow ones are taken at once:
    /// postcards, the heroes from head to foot, and their portraits, which a battle shows.
    /// </summary>
    private void TakePhotos()
    {
        if (host.Interface?.Album is not { } album) return;
        var heroes = Roster.Heroes.Select(FigurePhotos.Standing).Concat(Roster.Heroes.Select(FigurePhotos.Bust));
        foreach (var photo in LocationSprites.Photos.Concat(heroes)) album.Find(photo);
        album.TakeAll();
    }

    /// <summary>Stand, films and photos may show any figure. Arenas take much longer, and are built when their level is near.</summary>
    private async Task MakeTheRest(Task firstPictures)
    {
        await firstPictures;
        _ = game.Set.Sounds.Make(game.World.Logger);
        _ = host.Wardrobe.Prepare(Roster.All);
    }
}
