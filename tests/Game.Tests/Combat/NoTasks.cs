using System.Numerics;
using Arena.Common.Metagame.Configuration;
using Arena.Engine;
using Arena.Engine.Composition;
using Arena.Engine.Logging;
using Arena.Engine.Physics;
using Arena.Game.Combat;
using Arena.Game.Combat.Blows;
using Arena.Game.Combat.CounterReactions;
using Arena.Game.Combat.Damage;
using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Messages;
using Arena.Game.Combat.Reactions;
using Arena.Game.Combat.Senders;
using Arena.Game.Foundation.Settings;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Levels.Brain;
using Arena.Game.Skills;
using Arena.Game.Skills.Passive;
using Arena.Game.Tests.Fakes;
using Arena.Game.Units;
using Arena.Game.Units.Attributes;
using Arena.Game.Units.Conditions;
using Arena.Game.Units.Health;

namespace Arena.Game.Tests.Combat;

/// <summary>Notes which skills a unit has for the moment.</summary>
internal sealed class NoTasks : ISkillTaskManager
{
    public List<string> Skills { get; } = [];

    public void Initialize()
    {
    }

    public void HandleEvent(string familyName, Game.Foundation.Input.ButtonState state)
    {
    }

    public IActiveSkill? GetPreparedSkill() => null;
    public IActiveSkill? GetPreparedSkill(string familyName) => null;
    public IActiveSkill? GetPreparedSkill(ActiveSkillModel? container) => null;

    public IActiveSkill? AddSkill(ActiveSkillModel? container)
    {
        Skills.Add(container!.Key);
        return null;
    }

    public void RemoveSkill(ActiveSkillModel? skill) => Skills.Remove(skill!.Key);
}
