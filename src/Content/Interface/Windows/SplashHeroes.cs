namespace Arena.Content.Interface.Windows;

/// <summary>Heroes step into the splash as soon as there are pictures of them.</summary>
internal sealed class SplashHeroes(BustBook busts) : Component, IUpdate
{
    private int _shown;

    public void Update(float deltaTime)
    {
        while (_shown < Math.Min(SplashSprites.PaneCount, Roster.Heroes.Count) && busts.Find(Roster.Heroes[_shown].Name) is { } bust)
        {
            var hero = Roster.Heroes[_shown].Name;
            Object.AddImage(hero, Place.Fill(), SplashSprites.Hero(_shown, hero, bust));
            _shown++;
        }
    }
}
