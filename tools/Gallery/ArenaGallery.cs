using Arena.Content.Enemies.Costumes;
using Arena.Engine.Effects;
using Arena.Engine.Scenery;

namespace Arena.Gallery;

/// <summary>
/// Pictures of arenas: <c>arena NAME</c> shows one in play, with its cast, with the lobby's camera, and from above; <c>arena</c> shows all.
/// A time of day, <c>arena harbour night</c> or <c>arena night</c>, shows them in that light; the name of a hero lets him fight there.
/// <c>arena cost</c> measures them, <c>arena cost night</c> those of the night.
/// </summary>
public static class ArenaGallery
{
    private const string Folder = "gallery";

    private static readonly Vector3 PlayEye = new(2, 2.25f, -3.9f);
    private static readonly Vector3 PlayTarget = new(0.1f, 1.05f, 1.6f);

    public static void Run(string[] args)
    {
        using var stage = new Stage();
        if (args is ["cost", .. var measured])
        {
            Measure(stage, Choose(measured));
            return;
        }

        var hero = args.Select(Roster.Find).FirstOrDefault(figure => figure is not null);
        var places = Choose([.. args.Where(word => Roster.Find(word) is null)]);
        if (places.Count == 0) Console.WriteLine($"There is no such arena. There are: {string.Join("; ", ArenaList.InEveryLight)}.");
        foreach (var place in places)
        {
            var duration = stage.Enter(place);
            Console.WriteLine($"{place}: built in {duration.TotalMilliseconds:F0} ms");
            ShowPortrait(stage, place);
            ShowCast(stage, place);
            ShowPlay(stage, place, hero ?? LynxCostume.Figure);
            ShowPlan(stage, place);
        }
    }

    /// <summary>Without a time of day, places in their usual light.</summary>
    private static List<ArenaScenery> Choose(string[] words)
    {
        var times = words.Intersect(ArenaList.AtOtherTimes.Select(place => place.Light.Time)).ToList();
        var names = words.Except(times).ToList();
        return [.. ArenaList.InEveryLight.Where(place =>
            (names.Count == 0 || names.Contains(place.Name.Split(',')[0])) &&
            (times.Count == 0 ? place.Light.Time is null : times.Contains(place.Light.Time)))];
    }

    /// <summary>All heroes and bosses, with what warns the player: rings on the floor, a marksman's line, the stars of a stun.</summary>
    private static void ShowCast(Stage stage, ArenaScenery place)
    {
        stage.Enter(place);
        FigureSpec[] cast = [.. Roster.Heroes, .. Roster.Bosses];
        for (var i = 0; i < cast.Length; i++)
        {
            var x = (i - (cast.Length - 1) / 2f) * 1.25f;
            var move = Roster.Bosses.Contains(cast[i]) ? "heavy idle" : "light idle";
            stage.Freeze(cast[i], move, 0.2f, new(x, 0, 0.12f * x * x), 180 - 6 * x);
        }

        stage.Make<FloorMarker>(new(-1.9f, 0, -1.5f), marker => marker.FillTime = 0.5f);
        stage.Make<FloorMarker>(new(1.9f, 0, 3.6f), marker => marker.FillTime = 0.5f);
        stage.Freeze(GunmanCostume.First, "gun aim", 0.4f, new(-5, 0, 3), 110);
        stage.Play(BodyEffects.Dizzy, new(0.6f, 2.1f, 0));
        var line = stage.Make<LineDrawer>(default, laser =>
        {
            laser.Look = ShotEffects.Laser;
            laser.StartWidth = laser.EndWidth = 0.012f;
        });
        line.SetPoints(new(-4.4f, 1.45f, 2.8f), new(3.4f, 1.2f, 0.6f));
        stage.Make<AimMark>(new(3.4f, 1.2f, 0.6f), mark => mark.Line = line);
        stage.Look(new(0, 2.1f, -6), new(0, 1, 0), 48);
        stage.Save($"{Folder}/{place} cast.png");
    }

    /// <summary>A fight, seen from four sides.</summary>
    private static void ShowPlay(Stage stage, ArenaScenery place, FigureSpec hero)
    {
        stage.Enter(place);
        stage.Freeze(hero, "hook", 0.28f, Vector3.Zero, 3);
        stage.Freeze(HoodCostume.First, "hit high", 0.12f, new(-0.12f, 0, 1.42f), 186);
        stage.Freeze(BruteCostume.First, "heavy idle", 0.2f, new(2, 0, 3), 214);
        stage.Freeze(AcrobatCostume.First, "high kick", 0.27f, new(-2.1f, 0, 1.5f), 126);
        stage.Freeze(HoodCostume.Second, "light idle", 0.3f, new(3.1f, 0, 1), 252);
        stage.Freeze(ThugCostume.First, "light idle", 0.5f, new(1.15f, 0, 4.3f), 195);
        stage.Freeze(PunkCostume.First, "light idle", 0.1f, new(-2.6f, 0, 6), 157);
        stage.Freeze(AcrobatCostume.Second, "acrobat idle", 0.1f, new(-3.9f, 0, 3.7f), 133);
        foreach (var turn in (ReadOnlySpan<int>)[0, 90, 180, 270])
        {
            var rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn * MathF.PI / 180);
            stage.Look(Vector3.Transform(PlayEye, rotation), Vector3.Transform(PlayTarget, rotation), 48);
            stage.Save($"{Folder}/{place} {(Side)(turn / 90)}.png".ToLowerInvariant());
        }
    }

    private static void ShowPortrait(Stage stage, ArenaScenery place)
    {
        var view = place.Portrait;
        stage.Freeze(LynxCostume.Figure, "lobby hands on hips", 0.2f, view.Hero, view.HeroBearing);
        stage.Look(view.Eye, view.Target, view.FieldOfView);
        stage.Save($"{Folder}/{place} lobby.png");
    }

    private static void ShowPlan(Stage stage, ArenaScenery place)
    {
        // The near plane cuts off roofs and ceilings.
        const float eyeHeight = 62;
        stage.Enter(place);
        stage.ClearFog();
        stage.Look(new(0, eyeHeight, 0), new(0, 0, 0.02f), 30, nearPlane: eyeHeight - 5.5f);
        stage.Save($"{Folder}/{place} plan.png", () => ArenaPlan.Draw(stage, place));
    }

    /// <summary>Whole frames without figures, in turns.</summary>
    private static void Measure(Stage stage, List<ArenaScenery> places)
    {
        const int rounds = 6;
        const int warmUp = 10;
        const int frames = 60;
        var times = places.ToDictionary(place => place, _ => new List<double>(rounds * frames));
        var work = places.ToDictionary(place => place, _ => 0.0);
        var garbage = places.ToDictionary(place => place, _ => 0L);
        for (var round = 0; round < rounds; round++)
            foreach (var place in places)
            {
                stage.Enter(place);
                stage.Look(PlayEye, PlayTarget, 48);
                for (var frame = 0; frame < warmUp; frame++) stage.Draw();
                var before = Environment.CpuUsage.TotalTime;
                var allocated = GC.GetAllocatedBytesForCurrentThread();
                for (var frame = 0; frame < frames; frame++) times[place].Add(stage.Draw());
                garbage[place] = (GC.GetAllocatedBytesForCurrentThread() - allocated) / frames;
                work[place] += (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / frames / rounds;
            }

        foreach (var (place, measured) in times)
        {
            measured.Sort();
            Console.WriteLine(
                $"{place,-16} median {measured[measured.Count / 2]:F2} ms, 95 % {measured[measured.Count * 95 / 100]:F2} ms; " +
                $"on all processors {work[place]:F1} ms and {garbage[place]} bytes a frame");
        }
    }
}
