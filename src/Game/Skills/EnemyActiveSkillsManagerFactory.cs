using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Services;
using Arena.Engine.Composition;
using Arena.Game.Foundation.Settings;
using Arena.Game.Skills.Usage;
using Arena.Game.Units;

namespace Arena.Game.Skills;

public sealed class EnemyActiveSkillsManagerFactory : AbstractActiveSkillsManagerFactory;
