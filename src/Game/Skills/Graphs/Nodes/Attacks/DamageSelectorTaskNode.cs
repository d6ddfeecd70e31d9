/*
 * Picks one attack of a combo by its index and stores the damage that the launcher constructs from
 * it.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Attacks;

[NodeInfo("Utility/Selector/DamageFromCombo", "Выбирает объект атаки из комбо")]
public sealed class DamageSelectorTaskNode : TwoSideSkillNode
{
    [Shared] public ComboSharedVariable Combo = new();
    public IntSharedVariable AttackIndex = new();
    public DamageSharedVariable OutputDamage = new();

    protected override void OnEnter()
    {
        var (combo, index) = (Combo.Required, AttackIndex.Value);
        // With 3 attacks, index 2 passes and index 3 throws, with a message that names the combo
        // and its size.
        if (index >= combo.Attacks.Count)
            throw new IndexOutOfRangeException($"combo {combo} has only {combo.Attacks.Count} attacks, but you try get {index}");
        OutputDamage.Value = Launcher.ConstructDamage(combo.Attacks[index]);
    }
}
