/*
 * Puts figures or weapons before a camera and returns photographs of them. Line and Act use
 * animated figures and let the world's loop run, while Wield sets a pose at a given time, and
 * Portrait and Display build a still holder. Each of these clears what stood there before, and
 * Shoot photographs whatever Line left in place. Whatever is shown goes into one list, which is
 * how the next call knows what to hide.
 */
using Arena.Content.Moves;
using Arena.Engine.Desktop.Figures;
using Arena.Engine.Maths;
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>Figures in their stances before a camera.</summary>
internal sealed class CastStage : IDisposable
{
    private readonly Studio _studio = new();
    private readonly Wardrobe _wardrobe;
    private readonly Casting _casting = new();
    private readonly Renderer _renderer;
    /// <summary>
    /// What stands before the camera now; anything shown must be added here, or it stays in later
    /// pictures.
    /// </summary>
    private readonly List<SceneObject> _figures = [];

    public CastStage()
    {
        _wardrobe = new(_studio.World.Logger);
        var artist = new FigureArtist(_wardrobe, new(TimeProvider.System));
        Backdrop = new();
        _renderer = new(_studio.World, artist.Bodies, artist.Ink, Backdrop);
    }

    public Backdrop Backdrop { get; }

    /// <summary>Puts figures side by side, turned from the camera by some degrees, in place of those before.</summary>
    public void Line(IReadOnlyList<FigureSpec> figures, IReadOnlyList<float> places, float turn)
    {
        Clear();
        for (var i = 0; i < figures.Count; i++) Stand(figures[i], new(places[i], 0, 0), turn);
        // A second at 60 frames, so that the figures are in their stance before they are
        // photographed.
        _studio.World.Loop.StepFrames(60);
    }

    public Image Shoot(int width, int height, float eyeLine, float distance, float fieldOfView) =>
        _studio.Photograph(_renderer, width, height, new(0, eyeLine + 0.2f, distance), new(0, eyeLine, 0), fieldOfView);

    /// <summary>A moment of a move, seen half from the side.</summary>
    public Image Act(FigureSpec figure, string move, float time, int size)
    {
        Line([figure], [0], turn: 50);
        var skin = _figures[0];
        var (trigger, index) = MoveTable.Find(move);
        skin.Require<Animator>().SetTrigger(trigger, index);
        // Turns seconds into whole frames and adds one: 0.14 s is 8.4, cut to 8, so 9 frames run.
        _studio.World.Loop.StepFrames((int)(time * 60) + 1);

        var scale = figure.Proportions.Scale;
        // Follows the hips along the floor but keeps a fixed height, so a jump or a fall shows as
        // one instead of being centred away.
        var middle = skin.Require<FigureRenderer>().Joint(Bone.Hips) with { Y = 0.95f * scale };
        return _studio.Photograph(_renderer, size, size, middle + new Vector3(0, 0.4f, 9), middle, 15.5f * scale);
    }

    /// <summary>A moment of any move, with a weapon that the figure has picked up.</summary>
    public Image Wield(FigureSpec figure, WeaponShape weapon, string move, float time, float turn, int size)
    {
        Clear();
        // Waits here until the figure's parts are ready, since the photograph is taken within this
        // same call.
        _wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var renderer = new FigureRenderer(figure) { Weapon = weapon };
        var holder = Show(renderer);
        holder.Transform.Rotation = Rotations.Euler(0, turn, 0);
        // With speed 0 the figure holds the move at exactly this time.
        holder.Add(new PosedFigure(_casting, renderer) { Speed = 0 }).Play(move, time);
        var middle = Vector3.UnitY * 1.15f;
        return _studio.Photograph(_renderer, size, size, middle + new Vector3(0, 1.2f, 9), middle, 21);
    }

    /// <summary>Head and shoulders.</summary>
    public Image Portrait(FigureSpec figure, Expression face, int size)
    {
        Clear();
        _wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var holder = new SceneObject(_studio.World, figure.Name);
        _figures.Add(holder);
        var framing = Busts.Place(holder, figure, face);
        return _studio.Photograph(_renderer, size, size, framing.From, framing.To, framing.FieldOfView);
    }

    /// <summary>A weapon by itself, seen from its side.</summary>
    public Image Display(WeaponShape weapon, int size, float width)
    {
        Clear();
        _wardrobe.Prepare(weapon.ByItself).GetAwaiter().GetResult();
        Show(new(weapon.ByItself)).Transform.Rotation = Rotations.Euler(0, 60, 20);
        var middle = new Vector3(0, weapon.Name is "Bat" or "Baton" ? 0.25f : 0.05f, 0);
        // Turns the wanted width into an angle by width over distance, which is close enough for
        // narrow views: 1.2 seen from 5 is 0.24 radians, about 13.8 degrees.
        return _studio.Photograph(_renderer, size, size, middle + new Vector3(0, 0, 5), middle, Angles.ToDegrees * width / 5);
    }

    public void Dispose() => _studio.Dispose();

    private void Clear()
    {
        // Hidden figures are switched off, not destroyed.
        foreach (var figure in _figures) figure.SetActive(false);
        _figures.Clear();
    }

    private void Stand(FigureSpec figure, Vector3 place, float turn)
    {
        _wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var skin = _casting.SkinOf(figure).Build(_studio.World);
        skin.Transform.Position = place;
        skin.Transform.Rotation = Rotations.Euler(0, turn, 0);
        // Blows against the figure's front at any turn, as it is taken from its own forward
        // direction after the rotation is set.
        skin.Require<Animator>().Wind = skin.Transform.Forward * -9;
        skin.SetActive(true);
        _figures.Add(skin);
    }

    private SceneObject Show(FigureRenderer renderer)
    {
        var holder = new SceneObject(_studio.World, renderer.Figure.Name);
        holder.Add(renderer);
        holder.SetActive(true);
        _figures.Add(holder);
        return holder;
    }
}
