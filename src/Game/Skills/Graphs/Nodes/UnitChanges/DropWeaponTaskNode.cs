/*
 * Makes a unit drop its current weapon on entry, passing on the destroy flag and direction; an
 * empty Unit throws.
 */
namespace Arena.Game.Skills.Graphs.Nodes.UnitChanges;

[NodeInfo("Unit/Weapon/Drop", "Снять оружие")]
public sealed class DropWeaponTaskNode : TwoSideSkillNode
{
    public BoolSharedVariable Destroy = new();
    public Vector3SharedVariable DropDirection = new();
    public UnitSharedVariable Unit = new();

    protected override void OnEnter() => Unit.Required.Weapons.DropCurrentWeapon(Destroy.Value, DropDirection.Value);
}
