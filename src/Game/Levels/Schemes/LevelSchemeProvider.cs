/*
 * Finds the scheme that a level is played with, either by number or by scene. The search by number
 * walks the full list until a scheme suits; the one by scene name draws at random from the first
 * set that lists the scene. Both read the levels database of the generator config.
 */
namespace Arena.Game.Levels.Schemes;

public interface ILevelSchemeProvider
{
    /// <summary>The first scheme from this number on that suits. None when none does.</summary>
    LevelScheme? Get(int number, bool hasNewEnemies, bool isBoss);

    /// <summary>One of those for a scene, by chance.</summary>
    LevelScheme Get(string levelName);
}

public sealed class LevelSchemeProvider(LevelsGeneratorConfig schemes, World world) : ILevelSchemeProvider
{
    private readonly ISchemesDatabase _schemes = schemes.Levels;

    public LevelScheme? Get(int number, bool hasNewEnemies, bool isBoss)
    {
        // At most one turn of the list, since the lookup by number wraps: from 3 among 5 schemes
        // it tries 3, 4, 0, 1, 2. An empty list skips the loop and gives null, not an exception.
        for (var i = 0; i < _schemes.AllSchemes.Count; i++)
        {
            var scheme = Get(number + i);
            if (scheme.IsBoss == isBoss && (!hasNewEnemies || scheme.CanBeSelectedForNewCharacters)) return scheme;
        }

        return null;
    }

    public LevelScheme Get(string levelName)
    {
        var set = _schemes.LevelSchemes.FirstOrDefault(set => set.Scenes.Any(scene => scene.Scene == levelName));
        if (set is null or { AvailableSchemes.Count: 0 }) throw new ConfigurationException("Level schemes list is empty");
        return world.Random.Pick(set.AvailableSchemes);
    }

    public LevelScheme Get(int number)
    {
        var all = _schemes.AllSchemes;
        if (all.Count == 0) throw new ConfigurationException("Levels schemes database is empty");
        // Number 7 among 5 schemes gives index 2; a negative number counts as 0.
        return all[Math.Max(number, 0) % all.Count];
    }
}
