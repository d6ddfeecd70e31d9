/*
 * Gives enemies the inherited creation unchanged, with all preset skills registered.
 */
namespace Arena.Game.Skills;

public sealed class EnemyActiveSkillsManagerFactory : AbstractActiveSkillsManagerFactory;
