using Arena.Game.Units.Animation;

namespace Arena.Content.Units;

/// <summary>Tells the game how long each move takes, as the moves themselves say.</summary>
public static class AnimatorPresets
{
    public static UnitAnimatorPreset OfEnemies() => Create("enemies", static move => move, lightHits: [0, 1]);

    /// <summary>A light hit never folds a hero: that takes longer, and tells the player that a heavy one has struck.</summary>
    public static UnitAnimatorPreset OfHeroes() => Create("heroes", QuickRecovery.InPlaceOf, lightHits: [0]);

    private static UnitAnimatorPreset Create(string name, Func<string, string> played, IReadOnlyList<int> lightHits) => new()
    {
        AssetName = name,
        CanStartIdleAnimation = UnitRules.CanFidget(),
        DefaultHits = lightHits,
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
