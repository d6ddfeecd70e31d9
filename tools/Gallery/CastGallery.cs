/*
 * Makes picture sheets of figures, faces, weapons and swings and writes them to the gallery
 * folder. Run picks the sheets from the arguments and hands one CastStage to all of them. A sheet
 * sets the backdrop, collects single pictures from the stage, and has Studio arrange them in
 * columns. The backdrop stays as the last sheet left it, so a method that does not set its panels
 * takes over those of the one before.
 */
using Arena.Content.Moves;
using Raylib_cs;
using Color = Arena.Engine.Maths.Color;

namespace Arena.Gallery;

/// <summary>
/// Pictures of the cast: <c>cast NAME</c> shows one figure from all sides, <c>cast</c> everybody, <c>cast clubs</c> the swings of a bat.
/// </summary>
public static class CastGallery
{
    private const string Folder = "gallery";

    private static readonly (Color Top, Color Bottom)[] HeroPanels =
    [
        (Color.FromHex(0xFFC46A), Color.FromHex(0xF79A3C)),
        (Color.FromHex(0x6ED3C2), Color.FromHex(0x37A89E)),
        (Color.FromHex(0xF08A6A), Color.FromHex(0xD9583F)),
        (Color.FromHex(0x8E9CCB), Color.FromHex(0x5D6BA3)),
        (Color.FromHex(0xA57AE0), Color.FromHex(0x6E44B8)),
    ];

    /// <summary>
    /// Eight moments fill two rows of four; times are in seconds from the start of the move.
    /// </summary>
    private static readonly (string Move, float Time)[] Moments =
    [
        ("jab", 0.14f), ("high kick", 0.22f), ("hammer", 0.30f), ("uppercut", 0.30f),
        ("hit high", 0.10f), ("evade left", 0.25f), ("knockdown up", 0.30f), ("knockdown end", 0.50f),
    ];

    public static void Run(string[] args)
    {
        using var stage = new CastStage();
        if (args.Length == 0)
        {
            ShowHeroes(stage);
            ShowEnemies(stage);
            ShowWeapons(stage);
            ShowFaces(stage, "faces", Roster.Heroes);
            ShowFaces(stage, "faces-enemies", [.. Roster.Enemies.Take(8), .. Roster.Bosses]);
            return;
        }

        foreach (var name in args)
        {
            // The roster is asked first, so a figure named clubs would hide the sheet of swings.
            // An unknown name prints the choices, and the remaining arguments still run.
            if (Roster.Find(name) is { } figure) ShowAll(stage, figure);
            else if (name == "clubs") ShowClubs(stage);
            else Console.WriteLine($"Nobody is called {name}. There are: {string.Join(", ", Roster.All)}.");
        }
    }

    private static void ShowClubs(CastStage stage)
    {
        float[] times = [0.07f, 0.15f, 0.21f, 0.26f, 0.3f, 0.34f, 0.38f, 0.46f, 0.55f];
        // The last clause runs fastest: a row holds nine times of one move from one turn. Three
        // moves from two turns make 6 rows, 54 pictures in all.
        var pictures =
            from move in (string[])[Move.ClubSwing, Move.ClubBackswing, Move.ClubSmash]
            from turn in (float[])[60, 170]
            from time in times
            select stage.Wield(Roster.Heroes[0], Weapons.Bat, move, time, turn, size: 240);
        Studio.Save(Studio.Arrange([.. pictures], columns: times.Length), $"{Folder}/clubs.png");
    }

    private static void ShowHeroes(CastStage stage)
    {
        stage.Backdrop.Panels = HeroPanels;
        // Places go with heroes by index, so there must be at least one for each hero.
        stage.Line(Roster.Heroes, [2.12f, 1.16f, 0.25f, -0.92f, -2.12f], turn: -18);
        Studio.Save(stage.Shoot(1920, 1080, eyeLine: 1.12f, distance: 12.5f, fieldOfView: 13.5f), $"{Folder}/heroes.png");
    }

    private static void ShowEnemies(CastStage stage)
    {
        stage.Backdrop.Panels = [(Color.FromHex(0xF3DDB6), Color.FromHex(0xE3C494))];
        float[] places = [3.62f, 2.66f, 1.70f, 0.78f, -0.12f, -1.20f, -2.20f, -3.42f];
        var rows = new List<Image>();
        // Rows of eight, as many as there are places. A shorter last row takes the first places
        // and leaves the rest empty.
        foreach (var row in Roster.Enemies.Chunk(places.Length))
        {
            stage.Line(row, places, turn: -18);
            rows.Add(stage.Shoot(1920, 540, eyeLine: 1.15f, distance: 16, fieldOfView: 8.7f));
        }

        Studio.Save(Studio.Arrange(rows, columns: 1), $"{Folder}/enemies.png");

        stage.Backdrop.Panels = [(Color.FromHex(0xC97AA0), Color.FromHex(0x6A3F86))];
        // Three places hold the bosses and one hero for scale, so there is room for two bosses at
        // most.
        stage.Line([.. Roster.Bosses, Roster.Heroes[0]], [1.12f, -0.85f, -2.1f], turn: -18);
        Studio.Save(stage.Shoot(1620, 1080, eyeLine: 1.6f, distance: 12.5f, fieldOfView: 17), $"{Folder}/bosses.png");
    }

    private static void ShowWeapons(CastStage stage)
    {
        stage.Backdrop.Panels = [HeroPanels[3]];
        // Small weapons get a narrower view of 0.5 instead of 1.2, which shows them larger.
        var pictures =
            Weapons.All.Select(weapon => stage.Display(weapon, 320, weapon.Name is "Grenade" or "Bottle" or "Pistol" ? 0.5f : 1.2f));
        Studio.Save(Studio.Arrange([.. pictures], columns: 6), $"{Folder}/weapons.png");
    }

    private static void ShowFaces(CastStage stage, string name, IReadOnlyList<FigureSpec> figures)
    {
        var pictures = new List<Image>();
        // Faces outside and figures inside give one row for each expression and one column for
        // each figure, which is why the column count below is the number of figures.
        foreach (var face in Enum.GetValues<Expression>())
        {
            for (var i = 0; i < figures.Count; i++)
            {
                // Panels repeat when there are more figures than colours: with five panels the
                // sixth figure gets the first again.
                stage.Backdrop.Panels = [HeroPanels[i % HeroPanels.Length]];
                pictures.Add(stage.Portrait(figures[i], face, 384));
            }
        }

        Studio.Save(Studio.Arrange(pictures, figures.Count), $"{Folder}/{name}.png");
    }

    private static void ShowAll(CastStage stage, FigureSpec figure)
    {
        // Comes first because it sets the plain backdrop that the moves after it are shot against;
        // the faces then change it.
        ShowSides(stage, figure);
        var moments = Array.ConvertAll(Moments, moment => stage.Act(figure, moment.Move, moment.Time, 480));
        Studio.Save(Studio.Arrange(moments, columns: 4), $"{Folder}/{figure.Name} moves.png");
        ShowFaces(stage, $"{figure.Name} faces", [figure]);
    }

    private static void ShowSides(CastStage stage, FigureSpec figure)
    {
        stage.Backdrop.Panels = [(Color.FromHex(0xF3DDB6), Color.FromHex(0xE3C494))];
        var scale = figure.Proportions.Scale;
        var pictures = new List<Image>();
        // Two pairs of opposite views: -18 and 162, 62 and 242.
        foreach (var turn in new[] { -18f, 62, 162, 242 })
        {
            stage.Line([figure], [0], turn);
            // Eye line and field of view grow with the figure, so big and small ones fill the
            // picture alike. A scale of 1.2 gives 1.26 and 18.6 degrees.
            pictures.Add(stage.Shoot(480, 720, eyeLine: 1.05f * scale, distance: 9, fieldOfView: 15.5f * scale));
        }

        Studio.Save(Studio.Arrange(pictures, columns: 4), $"{Folder}/{figure.Name}.png");
    }
}
