using Arena.Content.Cast;
using Arena.Content.Interface.Kit;
using Arena.Engine.Interface;
using Arena.Engine.Scenes;

namespace Arena.Content.Interface.Windows;

/// <summary>Heroes step into the splash as soon as there are pictures of them.</summary>
internal sealed class SplashHeroes(BustBook busts) : Component, IUpdate
{
    private int _shown;

    public void Update(float deltaTime)
    {
        if (_shown >= Math.Min(SplashSprites.PaneCount, Roster.Heroes.Count)) return;
        var hero = Roster.Heroes[_shown].Name;
        if (busts.Find(hero) is not { } bust) return;
        Object.AddImage(hero, Place.Fill(), SplashSprites.Hero(_shown, hero, bust));
        _shown++;
    }
}
