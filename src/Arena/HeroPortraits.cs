using Arena.Content;
using Arena.Content.Cast;
using Arena.Engine.Desktop.Figures;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Scenes;

namespace Arena;

/// <summary>
/// Photographs the heroes for the interface as soon as each of them is dressed, one in a frame. Earlier starts have left theirs.
/// </summary>
public sealed class HeroPortraits
{
    private const int Size = 512;

    private readonly GameSet _set;
    private readonly Wardrobe _wardrobe;
    private readonly PaintedPictures _pictures;
    private readonly Queue<FigureSpec> _waiting = new();
    private PhotoBooth? _booth;

    public HeroPortraits(GameSet set, Wardrobe wardrobe, PaintedPictures pictures)
    {
        (_set, _wardrobe, _pictures) = (set, wardrobe, pictures);
        foreach (var hero in Roster.Heroes)
        {
            if (pictures.Find(DescriptionOf(hero), typeof(PhotoBooth)) is { } kept) set.AddPortrait(hero.Name, kept);
            else _waiting.Enqueue(hero);
        }
    }

    /// <summary>A layer of the window. It shows nothing.</summary>
    public void TakeNext()
    {
        if (!_waiting.TryPeek(out var hero) || !_wardrobe.Get(hero).Ready.IsCompletedSuccessfully) return;
        _waiting.Dequeue();
        _booth ??= new(_wardrobe);
        var holder = new SceneObject(_booth.World, hero.Name);
        var framing = Busts.Place(holder, hero, Expression.Calm);
        var portrait = _booth.Photograph(Size, framing.From, framing.To, framing.FieldOfView);
        _set.AddPortrait(hero.Name, portrait);
        _pictures.Keep(DescriptionOf(hero), typeof(PhotoBooth), portrait);
        holder.SetActive(false);
        if (_waiting.Count == 0) _booth = null;
    }

    private static string DescriptionOf(FigureSpec hero) => $"portrait of {hero.Name} by {typeof(Busts).Module.ModuleVersionId}";
}
