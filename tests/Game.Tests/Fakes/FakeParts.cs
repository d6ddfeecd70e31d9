/*
 * Gathers recording replacements for a unit's movement, stats and death handling. Each works
 * alone: movement keeps the last orders, stats answer from a table that the test fills, and death
 * handling notes requests and raises its events on demand. None of them calls another; a test or
 * the unit joins them.
 */
using System.Numerics;
using Arena.Engine.Maths;
using Arena.Game.Units;
using Arena.Game.Units.Health;
using Arena.Game.Units.Movement;
using Arena.Game.Units.Stats;

namespace Arena.Game.Tests.Fakes;

public sealed class FakeMovement : IUnitMovement
{
    public IUnitMovementSettings Settings { get; set; } = new UnitMovementSettings(new(), new LayersConfig());
    public bool DisableRootMotion { get; set; }
    public bool IsOnGround { get; set; } = true;
    public int StopCount { get; private set; }
    public Vector2 Direction { get; private set; }
    public Vector3? LooksAt { get; private set; }

    /// <summary>Turns when the unit looks at something.</summary>
    public IUnitBody? Body { get; set; }

    /// <summary>When somebody moves the unit.</summary>
    public Action? Ticked { get; set; }

    public void OnLateUpdate()
    {
    }

    /// <summary>
    /// Moves nothing itself; the callback lets a test notice the tick or act on it.
    /// </summary>
    public void OnFixedUpdate(bool updateGroundState) => Ticked?.Invoke();

    public void SetSettings(MovementStats settings) => Settings = new UnitMovementSettings(settings, Settings);
    public void Move(Vector2 moveDirection, bool isRun) => Direction = moveDirection;
    public void MoveAndLook(Vector2 moveDirection, Vector2 lookDirection, bool isRun) => Direction = moveDirection;

    /// <summary>
    /// Clears the direction as well, so a stopped unit reads as zero while the counter tells how
    /// often it was stopped.
    /// </summary>
    public void StopMove()
    {
        StopCount++;
        Direction = default;
    }

    public void LookAtTarget(Vector3 target, bool ignoreState)
    {
        LooksAt = target;
        // Without a body only the point is noted and nothing turns.
        if (Body is not null) Body.Forward = (target - Body.Position).Flat();
    }

    public void ResetLook()
    {
    }

    public bool TrySlowStop() => true;
}

public sealed class FakeStats : IUnitStats
{
    /// <summary>
    /// Serves both current and static stats, so the two can't differ; a name that was not filled in
    /// reads as 0.
    /// </summary>
    public Dictionary<string, float> Values { get; } = [];
    public UnitPreset Preset { get; set; } = null!;
    /// <summary>
    /// Throws like its static twin: code under test has to ask for stats by name.
    /// </summary>
    public IStats DynamicStats => throw new NotSupportedException();
    public IStats StaticStats => throw new NotSupportedException();
    public LastHitData? LastHit { get; set; }
    public LastAttack? LastAttack { get; set; }
    public List<UpdateStatsDecorator> Decorators { get; } = [];

    /// <summary>
    /// Keeps only the preset; level stats and unit type have no influence on the values.
    /// </summary>
    public void InitStats(UnitPreset preset, IUnitLevelStatsProvider levelStats, UnitType unitType) => Preset = preset;
    public float GetStat(string statName) => Values.GetValueOrDefault(statName);
    public float GetStaticStat(string statName) => Values.GetValueOrDefault(statName);
    public void RemoveModificator(UpdateStatsDecorator decorator) => Decorators.Remove(decorator);
    /// <summary>
    /// Goes to the front, so after adding A and B last and C first the order is C, A, B. The
    /// decorators are only listed and never applied to a value.
    /// </summary>
    public void AddFirstModificator(UpdateStatsDecorator decorator) => Decorators.Insert(0, decorator);
    public void AddLastModificator(UpdateStatsDecorator decorator) => Decorators.Add(decorator);
}

public sealed class FakeDeathHandler : IDeathHandler
{
    public event Action? OnDead;
    public event Action? OnRevive;

    /// <summary>What was asked of it: whether to wait for the skill.</summary>
    public List<bool> Requests { get; } = [];

    public int DeathCount { get; private set; }
    public bool IsWaitingForSkill { get; set; }

    public void StopDeathRequest()
    {
    }

    /// <summary>
    /// Only notes the wish; a test that wants the unit dead has to call the death method.
    /// </summary>
    public void RequestDeath(bool waitForSkillComplete) => Requests.Add(waitForSkillComplete);
    public void Revive() => OnRevive?.Invoke();

    public void Death()
    {
        // Counted before the event, so a listener that reads the count already sees this death.
        DeathCount++;
        OnDead?.Invoke();
    }
}
