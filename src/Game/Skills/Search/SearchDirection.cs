/*
 * Flags that a volume config can combine: 5 is forward and left.
 */
namespace Arena.Game.Skills.Search;

[Flags]
public enum SearchDirection
{
    Forward = 1,
    Backward = 2,
    Left = 4,
    Right = 8,
}
