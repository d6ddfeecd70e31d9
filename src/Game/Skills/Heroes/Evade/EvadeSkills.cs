/*
 * Two concrete forms of the shared evade that add no behaviour; the model picks one by the unit's
 * team.
 */
namespace Arena.Game.Skills.Heroes.Evade;

public sealed class PlayerEvadeSkill(IUnit unit, EvadeSkillModel data, IConfigProviderService configProvider)
    : AbstractEvadeSkill(unit, data, configProvider);

public sealed class EnemyEvadeSkill(IUnit unit, EvadeSkillModel data, IConfigProviderService configProvider)
    : AbstractEvadeSkill(unit, data, configProvider);
