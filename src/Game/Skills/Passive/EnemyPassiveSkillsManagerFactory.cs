/*
 * Inherits the creation of passive skills and stages unchanged from its base class.
 */
namespace Arena.Game.Skills.Passive;

public sealed class EnemyPassiveSkillsManagerFactory : AbstractPassiveSkillsManagerFactory;
