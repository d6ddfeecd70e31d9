using Arena.Engine.Behaviours;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Tactics;
using static Arena.Game.Levels.Tactics.EnemyMovementTactic;

namespace Arena.Content.Enemies;

/// <summary>What enemies are like: how long they hesitate, how fast they walk, where they stand.</summary>
public static class AiSettings
{
    /// <summary>From so far an enemy goes for the hero.</summary>
    public const float AggroRange = 8;

    public static void GiveTo(UnitPreset preset)
    {
        // The second palette thinks like the first, only faster.
        var words = preset.AssetName.Split(' ');
        var mind = words[0] switch
        {
            "Hood" =>
                new Mind(EnemyTrees.HitAndRun, EnemyTactics.Prowler, Walk: 2.4f, Run: 5) { Delay = new(0.8f, 2), Interval = new(1, 2.2f) },
            "Punk" =>
                new Mind(EnemyTrees.Fighter, EnemyTactics.Brawler, Walk: 2.2f,
                    Run: 4.6f)
                { Delay = new(0.6f, 1.6f), Interval = new(0.5f, 1.2f), Row = 3 },
            "Acrobat" =>
                new Mind(EnemyTrees.HitAndRun, EnemyTactics.Prowler, Walk: 2.6f,
                    Run: 5.4f)
                { Delay = new(0.8f, 1.8f), Interval = new(0.8f, 2) },
            "Brute" =>
                new Mind(EnemyTrees.Fighter, EnemyTactics.Heavyweight, Walk: 1.7f,
                    Run: 3.4f)
                { Delay = new(1, 2), Interval = new(1.5f, 2.5f) },
            "Furnace" =>
                new Mind(EnemyTrees.Fighter, EnemyTactics.Heavyweight, Walk: 2,
                    Run: 4)
                { Delay = new(0.6f, 1.2f), Interval = new(0.8f, 1.6f), Group = AttackTokens.Boss },
            "Gunman" or "Gunner" or "Lobber" =>
                new Mind(EnemyTrees.Fighter, EnemyTactics.Marksman, Walk: 2,
                    Run: 4.2f)
                { Delay = new(1, 2.5f), Interval = new(1.5f, 3), Group = AttackTokens.Ranged },
            _ => new Mind(EnemyTrees.Fighter, EnemyTactics.Brawler, Walk: 2, Run: 4.2f) { Delay = new(1, 2.4f), Interval = new(1, 2) },
        };
        mind.GiveTo(preset, haste: words.Length > 1 ? 0.75f : 1);
    }

    private sealed record Mind(TreeRecipe Tree, MovementTacticConfigSet Manner, float Walk, float Run)
    {
        private const float RestAfterSeries = 3;

        public BotGroupId Group { get; init; } = AttackTokens.Melee;
        public Vector2 Delay { get; init; }
        public Vector2 Interval { get; init; }

        /// <summary>So many attacks before he rests.</summary>
        public int Row { get; init; } = 2;

        public void GiveTo(UnitPreset preset, float haste)
        {
            preset.Movement.RunByDefault = false;
            preset.Movement.RunByDefaultAtSkill = true;
            preset.Movement.WalkSpeed = Walk;
            preset.Movement.RunSpeed = Run;
            preset.Behaviour = new()
            {
                GroupId = Group,
                Behaviour = Tree,
                AggroRange = AggroRange,
                AttackDelay = Delay * haste,
                AttackInterval = Interval * haste,
                MaxAttacksInARow = Row,
                AttackSeriesCooldown = RestAfterSeries * haste,
                MovementTactics = new()
                {
                    ConfigId = new(Manner.Key),
                    WaitTacticList = Chances((RandomMoveAttackRecovery, 0.55f), (KeepDistance, 0.2f), (Retreat, 0.15f), (Idle, 0.1f)),
                    ReadyForAttackList = Chances((RandomMoveAttackReady, 0.6f), (KeepDistance, 0.3f), (Idle, 0.1f)),
                },
            };
        }

        private static EnemyWalkList Chances(params (EnemyMovementTactic Tactic, float Share)[] tactics)
        {
            var sum = 0f;
            return new()
            {
                Arr = [.. tactics[..^1].Select(entry => sum += entry.Share)],
                Values = [.. tactics.Select(entry => entry.Tactic)],
            };
        }
    }
}
