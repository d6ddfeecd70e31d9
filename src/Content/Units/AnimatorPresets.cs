using Arena.Game.Units.Animation;

namespace Arena.Content.Units;

/// <summary>Tells the game how long each move takes, as the moves themselves say.</summary>
public static class AnimatorPresets
{
    public static UnitAnimatorPreset OfEnemies() => Create("enemies", static move => move);
    public static UnitAnimatorPreset OfHeroes() => Create("heroes", QuickRecovery.InPlaceOf);

    private static UnitAnimatorPreset Create(string name, Func<string, string> played) => new()
    {
        AssetName = name,
        CanStartIdleAnimation = UnitRules.CanFidget(),
        DefaultHits = [0, 1],
        DefaultDefends = [0, 1],
        DefaultEvasions = [0, 2, 3],
        DefaultDeaths = [0, 1],
        DefaultStandUp = [0, 1],
        TriggerDurations = new()
        {
            TriggerPacks = [.. MoveTable.All.Select(row => new AnimationDurationsPack(
                row.Trigger, [.. row.Clips.Select((clip, index) => new AnimationDuration(index, LengthOf(played(clip))))]))],
        },
    };

    private static float LengthOf(string move) => MoveLibrary.Get(move).Duration;
}
