/*
 * Stores a random integer from a range on entry.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Utility;

[NodeInfo("Utility/RandomInt", "Получение случайного числа на диапазоне", Color = NodeColors.Set)]
public sealed class RandomIntTaskNode : TwoSideSkillNode
{
    public BoolSharedVariable IncludeLast = new();
    public IntSharedVariable RangeMin = new();
    public IntSharedVariable RangeMax = new();
    public IntSharedVariable Output = new();

    /// <summary>
    /// IncludeLast raises the upper bound by one: for 1 to 6, Range gets 7 instead of 6.
    /// </summary>
    protected override void OnEnter() => Output.Value = World.Random.Range(RangeMin.Value, RangeMax.Value + (IncludeLast.Value ? 1 : 0));
}
