/*
 * Films skills as strips of thirty pictures, one file for each skill. Run picks the skills, builds
 * one world with one training ground for all of them, and waits until the scenery and the figures
 * are ready. Each skill then gets its own demonstration, which Film steps and photographs. The
 * camera is shared and set to watch each demonstration in turn.
 */
using System.Globalization;
using Arena.Content;
using Arena.Content.Demonstrations;
using Arena.Engine.Desktop;

namespace Arena.Gallery;

/// <summary>
/// Skills on film, started by their real buttons: <c>skills ZipKick</c>, <c>skills Lynx</c>, <c>skills all</c>. Add <c>player</c> for
/// the player's view, <c>from=0.5 to=1.2</c> for those seconds only, <c>view=0</c> to look from behind the hero instead of as the
/// film does, <c>enemy=Gunman</c> for another victim, <c>arena=harbour x=11 z=0 facing=90</c> to begin there.
/// </summary>
internal static class SkillGallery
{
    private const int Width = 800, Height = 520;
    private const int Columns = 5, Rows = 6;

    public static void Run(string[] words)
    {
        var skills = HeroList.Skills.Where(skill => words.Any(word => IsMeant(skill, word))).ToList();
        if (skills.Count == 0)
        {
            Console.Error.WriteLine($"Name a hero, a skill or all: {string.Join(", ", HeroList.Skills)}.");
            Environment.ExitCode = 1;
            return;
        }

        var world = ArenaGame.CreateWorld(seed: 1);
        using var host = new DesktopHost(world, HostSettings.Unpaced(Width, Height));
        host.Window.Layers.Clear(); // only the frames of the strip are drawn
        var ground = new TrainingGround(world, place: ArenaList.All.FirstOrDefault(place => words.Contains($"arena={place}")));
        var enemy = EnemyList.All.FirstOrDefault(kind => words.Contains($"enemy={kind}"));
        // The other enemy may be missing; OfType drops the null, and Distinct keeps a figure used
        // by several skills from being prepared twice.
        var cast = skills.SelectMany(SkillDemonstration.CastOf).Append(enemy?.Figure).OfType<FigureSpec>().Distinct();
        // Waits for both, so that filming does not begin before they are loaded.
        Task.WaitAll(ground.Scenery.Get(ground.Place), host.Wardrobe.Prepare(cast));
        // A null camera means the player's view, and also changes the file's name. The place to
        // stand counts only if x= is given; z and facing are then 0 unless named.
        var camera = words.Contains("player") ? null : DemonstrationCamera.Place(world, Number(words, "view="));
        (Vector3, float)? stand =
            Number(words, "x=") is { } x ? (new(x, 0, Number(words, "z=") ?? 0), Number(words, "facing=") ?? 0) : null;
        foreach (var skill in skills)
        {
            // Disposed before the next skill begins, as they all use the same ground.
            using var demonstration = new SkillDemonstration(
                ground, skill, skill.Demo with { Enemy = enemy ?? skill.Demo.Enemy }, stand);
            camera?.Watch(demonstration);
            var strip = Film(demonstration, host.Renderer, Number(words, "from=") ?? 0, Number(words, "to=") ?? skill.Demo.Seconds);
            strip.Save($"gallery/skills/{skill}{(camera is null ? " as the player sees it" : "")}.png");
        }
    }

    /// <summary>
    /// A word means a skill if it is "all", finds the skill's hero, or ends the skill's name in any
    /// case of letters.
    /// </summary>
    private static bool IsMeant(SkillDefinition skill, string word) =>
        word == "all" || HeroList.Find(word) == HeroList.OwnerOf(skill) || $"{skill}".EndsWith(word, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Null when no word begins with the name, so each caller can choose its own default. The point
    /// is the decimal sign whatever the system's language.
    /// </summary>
    private static float? Number(string[] words, string name) => words.FirstOrDefault(word => word.StartsWith(name)) is { } word
        ? float.Parse(word[name.Length..], CultureInfo.InvariantCulture)
        : null;

    private static FilmStrip Film(SkillDemonstration demonstration, Renderer renderer, float from, float to)
    {
        var strip = new FilmStrip(Columns, Rows, Width / 2, Height / 2);
        // Counting from 1 puts the last picture at the end of the span: from 0 to 3 s they come
        // every 0.1 s, at 0.1 up to 3.0.
        for (var i = 1; i <= Columns * Rows; i++)
        {
            // Steps at least once, so no two pictures share a frame; a span shorter than thirty
            // frames therefore runs on past its end. Time before the span is stepped through
            // without pictures, since the skill has to be played from its start.
            do demonstration.Step();
            while (demonstration.Seconds < float.Lerp(from, to, (float)i / (Columns * Rows)) - 0.001f);
            var health = string.Join(" ", demonstration.Enemies.Select(enemy => enemy.State.Health.Value));
            strip.Add(Studio.Photograph(renderer), FormattableString.Invariant($"{demonstration.Seconds:0.00} s   {health}"));
        }
        return strip;
    }
}
