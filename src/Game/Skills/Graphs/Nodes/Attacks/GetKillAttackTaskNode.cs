/*
 * Searches a combo for the next attack after the current one that knocks down, and stores its
 * index.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

/// <summary>Leaves its output as it is when no later attack knocks down.</summary>
[NodeInfo(
    "Unit/Attacks/GetKillAttack",
    "Ищет индекс добивающей атаки из комбо. Если был нанесен последний удар вернет индекс больше размера комбо")]
public sealed class GetKillAttackTaskNode : TwoSideSkillNode
{
    public ComboSharedVariable Combo = new();
    public IntSharedVariable CurrentAttackIndex = new();
    public IntSharedVariable OutputAttackIndex = new();

    protected override void OnEnter()
    {
        var (attacks, current) = (Combo.Required.Attacks, CurrentAttackIndex.Value);
        // At the last attack or beyond it nothing is left to search, so the last index is stored:
        // with 4 attacks, a current index of 3 or 7 gives 3. This also keeps the start of the
        // search below within the list.
        if (current >= attacks.Count - 1)
            OutputAttackIndex.Value = attacks.Count - 1;
        else if (attacks.FindIndex(current + 1,
            static attack => attack.HasAttributes(DamageAttributesUtility.KnockDown)) is >= 0 and var found)
            OutputAttackIndex.Value = found;
    }
}
