namespace Arena.Game.Skills.States;

/// <summary>One step of a skill. Each object serves one entry.</summary>
public interface IExitableState
{
    /// <summary>The skill goes on or is over.</summary>
    void Exit();

    /// <summary>For the skill's own routine to wait for.</summary>
    IEnumerator Play();

    /// <summary>The skill was broken off.</summary>
    void Interrupt();
}

public interface IState
{
    void Enter();
}

public interface IPayloadState<in T>
{
    void Enter(T argument);
}

public interface IPayloadState<in T1, in T2>
{
    void Enter(T1 argument1, T2 argument2);
}

public interface IPayloadState<in T1, in T2, in T3>
{
    void Enter(T1 argument1, T2 argument2, T3 argument3);
}
