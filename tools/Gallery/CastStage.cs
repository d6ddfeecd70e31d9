using System.Numerics;
using Arena.Engine.Animation;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Figures;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>Figures in their stances before a camera.</summary>
internal sealed class CastStage : IDisposable
{
    private readonly Studio _studio = new();
    private readonly Wardrobe _wardrobe;
    private readonly Renderer _renderer;
    private readonly List<SceneObject> _figures = [];

    public CastStage()
    {
        _wardrobe = new(_studio.World.Logger);
        var artist = new FigureArtist(_wardrobe);
        Backdrop = new();
        _renderer = new(_studio.World, artist.Bodies, artist.Ink, Backdrop);
    }

    public Backdrop Backdrop { get; }

    /// <summary>Puts figures side by side, turned from the camera by some degrees, in place of those before.</summary>
    public void Line(IReadOnlyList<FigureSpec> figures, IReadOnlyList<float> places, float turn)
    {
        Clear();
        for (var i = 0; i < figures.Count; i++) Stand(figures[i], figures[i].Stance, new(places[i], 0, 0), turn);
    }

    public Image Shoot(int width, int height, float eyeLine, float distance, float fieldOfView) =>
        _studio.Photograph(_renderer, width, height, new(0, eyeLine + 0.2f, distance), new(0, eyeLine, 0), fieldOfView);

    /// <summary>Head and shoulders.</summary>
    public Image Portrait(FigureSpec figure, Expression face, int size)
    {
        Clear();
        var relaxed = figure.Stance
            .Hips(0, 0.995, 0).Lean(0, 0).Bend(face == Expression.Hurt ? -8 : 0, 0, face == Expression.Hurt ? 4 : 0)
            .LeftHand(-0.45, -0.88, 0.08).RightHand(0.45, -0.88, 0.08)
            .Look(face == Expression.Shout ? 6 : 0, 0, face == Expression.Hurt ? 10 : 0);
        var shown = Stand(figure, relaxed, default, turn: -22);
        shown.Face = face;
        shown.Weapon = null;

        var scale = figure.Proportions.Scale;
        var head = shown.Joint(Bone.Head) + new Vector3(0, 0.13f * scale, 0);
        return _studio.Photograph(_renderer, size, size, head + new Vector3(0, 0.05f, 5), head, 6.6f * scale);
    }

    public void Dispose() => _studio.Dispose();

    private void Clear()
    {
        foreach (var figure in _figures) figure.SetActive(false);
        _figures.Clear();
    }

    private FigureRenderer Stand(FigureSpec figure, Pose pose, Vector3 place, float turn)
    {
        _wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var stand = new SceneObject(_studio.World, figure.Name);
        stand.Transform.Position = place;
        stand.Transform.Rotation = Rotations.Euler(0, turn, 0);
        stand.Transform.LocalScale = new(figure.Proportions.Scale);

        var renderer = new FigureRenderer(figure);
        var rig = new Rig(new(figure.Proportions));
        for (var frame = 0; frame < 60; frame++) rig.Solve(pose, stand.Transform.Matrix, stand.Transform.Forward * -9, 1 / 60f);
        renderer.Hold(rig.RowsAt(stand.Transform.Matrix));
        stand.Add(renderer);
        stand.SetActive(true);
        _figures.Add(stand);
        return renderer;
    }
}
