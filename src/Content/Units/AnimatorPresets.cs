using Arena.Game.Units.Animation;

namespace Arena.Content.Units;

/// <summary>Tells the game how long each move takes, as the moves themselves say.</summary>
public static class AnimatorPresets
{
    public static UnitAnimatorPreset Create() => new()
    {
        AssetName = "animator",
        CanStartIdleAnimation = UnitRules.CanFidget(),
        DefaultHits = [0, 1],
        DefaultDefends = [0, 1],
        DefaultEvasions = [0, 2, 3],
        DefaultDeaths = [0, 1],
        DefaultStandUp = [0, 1],
        TriggerDurations = new()
        {
            TriggerPacks = [.. MoveTable.All.Select(row => new AnimationDurationsPack(
                row.Trigger, [.. row.Clips.Select((clip, index) => new AnimationDuration(index, MoveLibrary.Get(clip).Duration))]))],
        },
    };
}
