namespace Arena.Game.Skills.Graphs;

/// <summary>A skill graph as its skill and its nodes see it.</summary>
public interface ISkillContext
{
    IActiveSkill Launcher { get; }

    List<SharedVariable> Variables { get; }

    bool HasInterruptNodes { get; }

    /// <summary>Prepares a copy for running.</summary>
    void Build(IActiveSkill skillLauncher);

    ICoroutineContainer StartParallelTask(ISkillTaskNode node);

    void StopParallelTasks();

    void HandleAnimatorEvent(string eventName);

    /// <summary>The main run.</summary>
    IEnumerator OnUpdate();

    /// <summary>The interrupt run.</summary>
    IEnumerator OnInterrupt();

    SharedVariable? GetVariable(string? name);
}
