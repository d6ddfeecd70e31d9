/*
 * Draws moves as sheets of pictures: a row for each move, walk or scene, a cell for each moment of
 * it. Run sorts the words into options and names, has the rows made by Play or Walk, and gives
 * them to Save, which writes one PNG for each family, for the steps and for the blends. Each row
 * has a MoveStage of its own, so nothing carries over from one row to the next. MoveStage.Take
 * empties what was heard, so the text under a cell covers the time since the stage's last Take.
 */
using Arena.Content.Moves;
using SkiaSharp;

namespace Arena.Gallery;

/// <summary>
/// Pictures of moves, ten frames each: <c>moves light</c>, <c>moves jab hook</c>, <c>moves steps</c>, <c>moves blends</c>,
/// <c>moves all</c>. Add <c>view=90</c> to look at the face, <c>frames=20</c> to see more.
/// </summary>
public static class MovesGallery
{
    private const int Cell = 150;
    private const int Margin = 120;
    private const int RowHeight = 210;
    /// <summary>
    /// At this scale a cell of 150 pixels is about 1.8 m wide.
    /// </summary>
    private const float PixelsPerMetre = 82;

    public static void Run(string[] args)
    {
        var frames = Number(args, "frames=", 10);
        var view = Number(args, "view=", 20);
        // Words with an equals sign are options. If only those are given, as in view=90, nothing
        // has been named and the choices are printed.
        var words = args.Where(word => !word.Contains('=')).ToArray();
        if (words.Length == 0)
        {
            var families = string.Join(", ", MoveLibrary.Names.Select(MoveLibrary.FamilyOf).Distinct());
            Console.Error.WriteLine($"Name a move or a family: {families}, steps, blends, all.");
            Environment.ExitCode = 1;
            return;
        }

        bool IsWanted(string word) => words.Contains("all") || words.Contains(word);
        if (IsWanted("steps")) Save("steps", Walks(frames), view);
        // Scenes hold several moves, so they get twice the frames: 20 unless told otherwise.
        if (IsWanted("blends")) Save("blends", [.. MoveScenes.All.Select(scene => Play(scene, frames * 2))], view);
        foreach (var family in MoveLibrary.Names.GroupBy(MoveLibrary.FamilyOf))
        {
            // A family's name takes all its moves, a move's name just that one. The file is named
            // after the family either way, so a sheet of one move replaces an earlier sheet of the
            // whole family.
            var chosen = family.Where(name => IsWanted(family.Key) || IsWanted(name)).ToArray();
            if (chosen.Length > 0) Save(family.Key, [.. chosen.Select(name => Play(name, frames))], view);
        }
    }

    /// <summary>
    /// Reads what follows the name in the first word that begins with it: view=90 gives 90.
    /// Anything but a whole number there throws.
    /// </summary>
    private static int Number(string[] args, string name, int otherwise) =>
        args.FirstOrDefault(word => word.StartsWith(name)) is { } word ? int.Parse(word[name.Length..]) : otherwise;

    /// <summary>
    /// Plays one move from its own guard and takes a picture at each of its Moments, with times
    /// counted from the trigger.
    /// </summary>
    private static Row Play(string name, int frames)
    {
        var stage = new MoveStage(new(new() { Stance = MoveLibrary.GuardOf(name) }));
        // Thirty steps let the figure settle in its stance before the move is called.
        for (var i = 0; i < 30; i++) stage.Step();
        // This picture is thrown away; taking it clears what was heard while settling.
        stage.Take();

        var clip = MoveLibrary.Get(name);
        var (trigger, index) = MoveTable.Find(name);
        // A move may need a flag to be held while it plays. Entries are matched by trigger alone,
        // and their flags are set before the trigger is pulled.
        foreach (var move in MoveTable.All)
            if (move.Trigger == trigger && move.While is { } flag)
                stage.Animator.Parameters.SetBoolean(flag, true);
        stage.Animator.SetTrigger(trigger, index);
        stage.Animator.Parameters.SetInteger("IdleStyleId", trigger == "IdleStyle" ? index : 0);

        var start = stage.Time;
        var pictures = new List<MovePicture>();
        // The millisecond of slack keeps rounding in the clock from costing an extra frame. Where
        // two moments lie within the same frame no step is taken between them, and the second
        // picture shows the same pose.
        foreach (var time in Moments(clip, frames))
        {
            while (stage.Time - start < time - 1e-3f) stage.Step();
            var picture = stage.Take();
            pictures.Add(picture with { Time = picture.Time - start });
        }

        return new(name, $"{clip.Length:0.00} s", pictures);
    }

    private static Row Play(MoveScenes.Scene scene, int frames)
    {
        var stage = new MoveStage(new(new()));
        for (var i = 0; i < 30; i++) stage.Step();
        stage.Take();

        var start = stage.Time;
        var pictures = new List<MovePicture>();
        while (pictures.Count < frames)
        {
            // Direct goes before Step, so that what it sets already counts in this frame.
            scene.Direct(stage, stage.Time - start);
            stage.Step();
            // The next picture is due at From plus Every for each one already taken. "walk and
            // shoot" takes its third at 0.3 + 2 * 0.12 = 0.54 s, or on the first frame after that.
            if (stage.Time - start < scene.From + pictures.Count * scene.Every) continue;
            var picture = stage.Take();
            pictures.Add(picture with { Time = picture.Time - start });
        }

        return new(scene.Name, "", pictures);
    }

    /// <summary>Even steps, moved to where the clip calls something out.</summary>
    private static float[] Moments(Clip clip, int count)
    {
        // Ten moments of a 0.9 s clip lie 0.1 s apart, the last at its end. The first is 0.017 s
        // instead of 0, just over one frame, so that the stage has stepped once since the trigger.
        var moments = Enumerable.Range(0, count).Select(i => MathF.Max(0.017f, clip.Length * i / (count - 1))).ToArray();
        foreach (var called in clip.Events)
        {
            // The nearest moment gives way to the event, so the blow itself is in a picture: with
            // moments 0.1 s apart, an event at 0.33 s moves the one at 0.3 s.
            var nearest = Enumerable.Range(0, count).MinBy(i => MathF.Abs(moments[i] - called.Time));
            moments[nearest] = MathF.Max(0.017f, called.Time);
        }

        // Play only steps forward, so the moments have to rise.
        Array.Sort(moments);
        return moments;
    }

    private static List<Row> Walks(int frames)
    {
        var rows = new List<Row>();
        for (var style = 0; style < WalkStyles.All.Length; style++)
        {
            rows.Add(Walk(style, "walk", new(0, 1.8f), frames));
            rows.Add(Walk(style, "run", new(0, 6), frames));
            rows.Add(Walk(style, "back", new(0, -1.8f), frames));
            rows.Add(Walk(style, "right", new(1.8f, 0), frames));
        }

        return rows;
    }

    /// <summary>
    /// Walks in place of playing a clip: the speed is set from the start, and ninety steps bring
    /// the gait to an even run before the first picture. Pictures are five frames apart, so ten of
    /// them span fifty frames. Their times are the stage's own and do not begin at 0.
    /// </summary>
    private static Row Walk(int style, string name, Vector2 speed, int frames)
    {
        var stage = new MoveStage(new(new() { Stance = WalkStyles.All[style].Guard })) { Speed = speed };
        stage.Animator.Parameters.SetInteger("MoveStyle", style);
        for (var i = 0; i < 90; i++) stage.Step();

        var pictures = new List<MovePicture>();
        for (var i = 0; i < frames; i++)
        {
            for (var step = 0; step < 5; step++) stage.Step();
            pictures.Add(stage.Take());
        }

        return new($"{WalkStyles.All[style].Name} {name}", $"{speed.Length():0.0} m/s", pictures);
    }

    private static void Save(string name, IReadOnlyList<Row> rows, float view)
    {
        var file = $"gallery/moves {name}.png";
        // The longest row sets the width; shorter rows leave their last cells empty.
        var width = Margin + rows.Max(row => row.Pictures.Count) * Cell;
        using var surface = SKSurface.Create(new SKImageInfo(width, rows.Count * RowHeight));
        var canvas = surface.Canvas;
        canvas.Clear(new(0xec, 0xd5, 0xb0));
        using var font = new SKFont(SKTypeface.Default, 13);
        using var ink = new SKPaint { Color = new(0x1c, 0x14, 0x2a), IsAntialias = true };
        using var red = new SKPaint { Color = new(0xc8, 0x20, 0x30), IsAntialias = true };

        for (var i = 0; i < rows.Count; i++)
        {
            var top = i * RowHeight;
            canvas.DrawRect(0, top, width, 2, ink);
            canvas.DrawText(rows[i].Name, 6, top + 20, SKTextAlign.Left, font, ink);
            canvas.DrawText(rows[i].Note, 6, top + 38, SKTextAlign.Left, font, ink);
            var x = Margin;
            foreach (var picture in rows[i].Pictures)
            {
                // The figure is placed 34 pixels above the row's lower edge, which leaves room for
                // the note beneath it.
                new FigureSketch(canvas, PixelsPerMetre, view).Draw(picture, new(x + Cell / 2f, top + RowHeight - 34));
                var note = $"{picture.Time:0.00} {picture.Heard}";
                canvas.DrawText(note, x + 4, top + RowHeight - 5, SKTextAlign.Left, font, picture.Heard == "" ? ink : red);
                x += Cell;
            }
        }

        Sheets.Save(surface, file);
    }

    private sealed record Row(string Name, string Note, IReadOnlyList<MovePicture> Pictures);
}
