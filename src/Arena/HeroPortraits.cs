using Arena.Content;
using Arena.Content.Cast;
using Arena.Engine.Desktop.Figures;
using Arena.Engine.Figures;
using Arena.Engine.Scenes;

namespace Arena;

/// <summary>Photographs the heroes for the interface as soon as each of them is dressed, one in a frame.</summary>
public sealed class HeroPortraits(GameSet set, Wardrobe wardrobe)
{
    private const int Size = 512;

    private readonly Queue<FigureSpec> _waiting = new(Roster.Heroes);
    private PhotoBooth? _booth;

    /// <summary>A layer of the window. It shows nothing.</summary>
    public void TakeNext()
    {
        if (!_waiting.TryPeek(out var hero) || !wardrobe.Get(hero).Ready.IsCompletedSuccessfully) return;
        _waiting.Dequeue();
        _booth ??= new(wardrobe);
        var holder = new SceneObject(_booth.World, hero.Name);
        var framing = Busts.Place(holder, hero, Expression.Calm);
        set.AddPortrait(hero.Name, _booth.Photograph(Size, framing.From, framing.To, framing.FieldOfView));
        holder.SetActive(false);
        if (_waiting.Count == 0) _booth = null;
    }
}
