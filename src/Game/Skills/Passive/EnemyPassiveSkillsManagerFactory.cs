using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Services;
using Arena.Game.Foundation.Settings;
using Arena.Game.Skills.Usage;
using Arena.Game.Units;

namespace Arena.Game.Skills.Passive;

public sealed class EnemyPassiveSkillsManagerFactory : AbstractPassiveSkillsManagerFactory;
