/*
 * Turns a level number into a level to play: the structure provider gives the place in the
 * campaign, and a scheme set there goes before a random one for its scene. The stored units belong
 * to one level number at a time.
 */
using Arena.Game.Levels.Research;

namespace Arena.Game.Levels.Schemes;

public interface ILevelsGenerator
{
    /// <summary>The enemies that the present level has shown count as known.</summary>
    void ResetStoredLevel();

    Level Generate(int levelNumber);
}

public sealed class LevelsGenerator(
    ILevelSchemeProvider schemes, ILevelsStructureProvider structureProvider, IAvailableUnits availableUnits, IStoredUnits storedUnits)
        : ILevelsGenerator
{
    public void ResetStoredLevel()
    {
        // Must come before the reset, which empties what is handed over here.
        availableUnits.ResearchNewUnits(storedUnits.Units);
        storedUnits.Reset();
    }

    public Level Generate(int levelNumber)
    {
        var structure = structureProvider.Get(levelNumber);
        var scheme = structure.Scheme ?? schemes.Get(structure.Scene.Scene);
        // Generating the same number again, as for a retry, keeps the stored units; another number
        // drops them.
        if (levelNumber != storedUnits.Level)
        {
            storedUnits.Reset();
            storedUnits.Level = levelNumber;
        }

        return new(structure, scheme);
    }
}
