/*
 * Watches the player's progress and unlocks enemy kinds when a won level or an obtained skill
 * meets a condition. Initialize and Dispose must be paired, as they open and close the
 * subscription to skills.
 */
using Arena.Game.Foundation.Signals;

namespace Arena.Game.Levels.Research;

public interface INewEnemiesResearcher
{
    /// <param name="levelNumber">The level that was just won.</param>
    void LevelComplete(int levelNumber);
}

/// <summary>Lets further kinds of enemies come as the player gets on.</summary>
public sealed class NewEnemiesResearcher(
    IStoredUnits storedUnits, IAvailableUnits availableUnits, NewEnemiesConditionsDatabase conditionsDatabase,
    ISignalObservable signalObservable)
    : INewEnemiesResearcher, IInitializable, IDisposable
{
    public void Initialize() => signalObservable.Subscribe<SkillObtainedSignal>(SkillObtained);
    public void Dispose() => signalObservable.Unsubscribe<SkillObtainedSignal>(SkillObtained);

    public void LevelComplete(int levelNumber)
    {
        // Whatever is still new becomes ordinary before the next condition is looked at. The list
        // passed in is a result of its own, so taking kinds out of storage doesn't disturb the
        // loop over it.
        availableUnits.ResearchNewUnits(availableUnits.NewUnits);
        // Conditions without units are passed over, so an empty one can't hide a later one for the
        // same level.
        var condition = conditionsDatabase.LevelConditions.FirstOrDefault(
            condition => condition.LevelNumber == levelNumber && condition.NewUnits.Count > 0);
        if (condition is not null) Unlock(condition.NewUnits);
    }

    private void SkillObtained(SkillObtainedSignal obtained)
    {
        // Both values must match exactly: a condition for skill level 3 doesn't answer a signal
        // for level 4.
        var condition = conditionsDatabase.SkillConditions.FirstOrDefault(
            condition => condition.SkillId == obtained.SkillId && condition.SkillLevel == obtained.SkillLevel);
        if (condition is not null) Unlock(condition.NewUnits);
    }

    private void Unlock(IReadOnlyList<UnitPreset> units)
    {
        // Clears the kinds kept for a level, since they were chosen before this unlock.
        storedUnits.Reset();
        foreach (var unit in units) availableUnits.AddNewUnit(unit);
        availableUnits.ResearchNewUnits(units);
    }
}
