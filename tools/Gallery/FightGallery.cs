/*
 * Films real blows struck in a working fight, in contrast to posed scenes. Run picks the blows by
 * name and the point of view, and Film builds a fresh world for each, lets the hero attack a thug
 * and photographs 24 moments into a FilmStrip. The hit itself is replaced by the one from the
 * table, sent when the attack animation asks for it. Step draws each frame between pictures as
 * well.
 */
using Arena.Content.Combat;
using Arena.Content.Demonstrations;
using Arena.Engine;
using Arena.Engine.Desktop;
using Arena.Game.Cameras;
using Arena.Game.Combat.Damage;
using Arena.Game.Foundation.Objects;
using Arena.Game.Units.Animation;
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>
/// Real blows on film: what they do to their victims, and how they feel. From the side or, with the word "player" in front, as
/// the player sees them.
/// </summary>
internal static class FightGallery
{
    private const int Width = 960;
    private const int Height = 540;
    private const int Columns = 4;
    private const int Rows = 6;

    /// <summary>
    /// FramesApart is the number of frames between pictures, so it decides how much time the 24
    /// pictures cover: 24 frames for the light blow, 168 for the launcher.
    /// </summary>
    private static readonly Dictionary<string, (DamageObject Hit, int FramesApart)> Blows = new()
    {
        ["light"] = (Hits.Light("jab", 8), 1),
        ["heavy"] = (Hits.Heavy("hook", 8), 2),
        ["finisher"] = (Hits.Finisher("high kick", 8), 6),
        ["launcher"] = (Hits.Special("uppercut", 8, Outcomes.Launch()), 7),
        ["stun"] = (Hits.Special("hook", 8, Outcomes.Stun(1)), 5),
        ["cocoon"] = (Hits.Special("palm", 8, Outcomes.Cocoon(2)), 8),
        ["last"] = (Hits.Finisher("high kick", 100), 3),
    };

    public static void Run(string[] names)
    {
        var isPlayersView = names is ["player", ..];
        // The word is cut off before names are compared. "player heavy" films one blow in the
        // player's view, and "player" alone leaves no names, which means all of them. Names must
        // match exactly.
        if (isPlayersView) names = names[1..];
        foreach (var (name, (hit, framesApart)) in Blows)
            if (names.Length == 0 || names.Contains(name))
                Film(name, hit, framesApart, isPlayersView);
    }

    private static void Film(string name, DamageObject hit, int framesApart, bool isPlayersView)
    {
        // A new world with the same seed for each blow, so one film leaves nothing behind for the
        // next.
        var world = new World(new() { Layers = ArenaLayers.CreateTable(), Seed = 1 });
        ArenaLayers.SetUp(world.Physics.Matrix, world.Layers);
        using var host = new DesktopHost(world, HostSettings.Unpaced(Width, Height));
        host.Window.Layers.Clear(); // only the frames of the strip are drawn
        var (wardrobe, renderer) = (host.Wardrobe, host.Renderer);
        var ground = new TrainingGround(world);
        // Scenery and both costumes must be loaded before anybody enters.
        Task.WaitAll(ground.Scenery.Get(ground.Place), wardrobe.Prepare([Roster.Find("Lynx")!, Roster.Find("Thug")!]));

        var hero = ground.EnterHero("Lynx");
        hero.Body.Forward = Vector3.UnitZ;
        // The thug enters 1.15 metres in front of the hero, who has just been turned to face along
        // z.
        ground.EnterEnemy("Thug", hero.Body.Position + new Vector3(0, 0, 1.15f));
        if (!isPlayersView) WatchFromTheSide(world, hero.Body.Position);
        // Twenty frames for the two to come to rest before the attack begins.
        world.Loop.StepFrames(20);

        // Must be registered before the trigger is set, or the animation's call could pass
        // unheard. The outcome filmed comes from the table's hit, while its trigger only chooses
        // the movement.
        hero.Animator.RegisterAnimatorEvent(called =>
        {
            if (called == AnimatorEventsConfig.CHECK_FOR_HIT) hero.CombatManager.TrySendDamage(hit);
        });
        hero.Animator.SetTrigger(hit.AttackTrigger);
        // The first 6 frames of the attack are skipped without being drawn, which is why the
        // captions start from 6.
        world.Loop.StepFrames(6);
        var strip = new FilmStrip(Columns, Rows, Width / 2, Height / 2);
        for (var i = 0; i < Columns * Rows; i++)
        {
            for (var frame = 0; frame < framesApart; frame++) Step(world, renderer);
            // The caption counts frames since the trigger, not milliseconds: for the launcher the
            // first picture says 13 and the last 174.
            strip.Add(Studio.Photograph(renderer), $"{6 + (i + 1) * framesApart}");
        }

        strip.Save($"gallery/fight {name}{(isPlayersView ? " as the player sees it" : "")}.png");
    }

    private static void WatchFromTheSide(World world, Vector3 hero)
    {
        var stand = new SceneObject(world, "side view");
        // Camera and target are moved equally along z, so the view is square to the line of the
        // blow. Its centre lies 1.8 metres ahead of the hero, beyond the victim, which leaves room
        // for him to be thrown back.
        stand.Transform.Position = hero + new Vector3(5.6f, 1.5f, 1.8f);
        stand.Transform.LookAt(hero + new Vector3(0, 1.2f, 1.8f));
        stand.Add(new Camera { FieldOfView = 40 });
        stand.Add<CamSlowMotionDelay>();
        stand.SetActive(true);
    }

    /// <summary>Every frame is drawn, since figures catch up from picture to picture.</summary>
    private static void Step(World world, Renderer renderer)
    {
        world.Loop.StepFrames(1);
        Raylib.BeginDrawing();
        renderer.Draw();
        Raylib.EndDrawing();
    }
}
