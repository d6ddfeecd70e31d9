namespace Arena.Game.Skills.Graphs;

/// <summary>A step of a skill graph: entered, waited for unless it is instant, and exited.</summary>
public interface ISkillTaskNode
{
    bool IsRunning { get; }

    bool IsInterrupted { get; }

    string Name { get; set; }

    string Description { get; }

    /// <summary>A node that can't launch is no successor.</summary>
    bool CanLaunch { get; set; }

    ISkillTaskNode? Next { get; }

    /// <summary>The successor after an interrupted end.</summary>
    ISkillTaskNode? Interrupted { get; }

    /// <summary>It does all its work on entry.</summary>
    bool Instant { get; }

    /// <summary>Links the node's variables to those of the graph.</summary>
    void InitVariables();

    void CachePorts();

    void Enter();

    void Exit();

    IEnumerator OnUpdate();

    /// <summary>Called whether the node runs or not.</summary>
    void HandleAnimationEvent(string eventName);

    /// <summary>Only raises <see cref="IsInterrupted"/>: the node decides how soon it ends.</summary>
    void Interrupt();

    /// <summary>Its run was stopped. It is not exited, but no longer runs.</summary>
    void Abandon();
}
