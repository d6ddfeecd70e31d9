/*
 * Combines a level's marks as bits: a completed boss level is 1 + 2 + 4 = 7.
 */
namespace Arena.Game.UI.Windows.LevelStrip;

[Flags]
public enum LevelIndicatorState
{
    Default = 1,
    Boss = 2,
    Complete = 4,
    Current = 8,
    PromoCharacter = 16,
}
