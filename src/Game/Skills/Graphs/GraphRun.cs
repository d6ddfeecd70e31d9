using Arena.Engine.Loop;

namespace Arena.Game.Skills.Graphs;

/// <summary>
/// One walk through a graph: the main run, a branch or the interrupt run. A node may stop the run that has entered it,
/// so after every call into a node the walk asks whether it is still wanted.
/// </summary>
internal sealed class GraphRun(Clock clock, Action<ISkillTaskNode?, Exception> fail)
{
    private const int MostStepsInFrame = 1000;

    private long _frame;
    private int _steps;

    public bool IsStopped { get; private set; }

    /// <summary>Entered by this run and not yet exited.</summary>
    public ISkillTaskNode? Node { get; private set; }

    public void Stop() => IsStopped = true;

    /// <summary>Ends the walk where it stands: its node is not exited.</summary>
    public void Abandon()
    {
        Stop();
        Node?.Abandon();
    }

    public void Enter(ISkillTaskNode node)
    {
        if (_frame != clock.Frame) (_frame, _steps) = (clock.Frame, 0);
        if (++_steps > MostStepsInFrame) throw new InvalidOperationException($"More than {MostStepsInFrame} steps in one frame.");
        Node = node;
        node.Enter();
    }

    public void Exit()
    {
        var node = Node;
        Node = null;
        node?.Exit();
    }

    /// <summary>Steps the walk and the sequences that it yields itself, so that their errors reach the graph.</summary>
    public IEnumerator Guard(IEnumerator walk)
    {
        var sequences = new Stack<IEnumerator>();
        sequences.Push(walk);
        while (!IsStopped && sequences.TryPeek(out var top))
        {
            if (!TryMoveNext(top)) sequences.Pop();
            else if (top.Current is IEnumerator nested) sequences.Push(nested);
            else if (!IsStopped) yield return top.Current;
        }
    }

    private bool TryMoveNext(IEnumerator sequence)
    {
        try
        {
            return sequence.MoveNext();
        }
        catch (Exception error)
        {
            Stop();
            fail(Node, error);
            return false;
        }
    }
}
