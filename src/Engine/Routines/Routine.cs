using System.Collections;

namespace Arena.Engine.Routines;

/// <summary>A running sequence of steps. Ask it whether it still runs, stop it, or yield it to wait for its end.</summary>
public sealed class Routine
{
    private readonly RoutineRunner _runner;
    private readonly object _owner;

    // The routine that was started, and on top of it those that it yielded.
    private readonly Stack<IEnumerator> _steps = new(2);
    private List<Routine>? _waiting;
    private Func<bool>? _condition;
    private RoutinePhase _phase = RoutinePhase.Frame;
    private long _frame;
    private long _pass;
    private double _wakeTime;
    private bool _isScaled;
    private bool _isWaitingForRoutine;
    private bool _isStepping;

    internal Routine(RoutineRunner runner, IEnumerator steps, object owner)
    {
        _runner = runner;
        _owner = owner;
        _steps.Push(steps);
    }

    public bool IsRunning { get; private set; } = true;

    /// <summary>What ended the routine before its time.</summary>
    public Exception? Error { get; internal set; }

    /// <summary>
    /// Abandons the routine and those that it yielded. A step that is just running ends, and is the last one.
    /// Of what was left out only "finally" blocks run.
    /// </summary>
    public void Stop()
    {
        if (IsRunning) End();
    }

    /// <summary>Nobody goes on in the frame, or in the pass of a special phase, in which he began to wait.</summary>
    internal bool IsDue(RoutinePhase phase)
    {
        if (_isWaitingForRoutine || phase != _phase) return false;
        if (phase == RoutinePhase.Frame ? _frame == _runner.Clock.Frame : _pass == _runner.Pass) return false;
        if (_condition is not null) return _condition();
        return _wakeTime == 0 || (_isScaled ? _runner.Clock.Time : _runner.Clock.UnscaledTime) >= _wakeTime - 1e-6;
    }

    /// <summary>Goes on until something is to be waited for. A yielded routine that ends at once costs no frame.</summary>
    internal void Step()
    {
        _isWaitingForRoutine = false;
        _isStepping = true;
        try
        {
            while (IsRunning)
            {
                var current = _steps.Peek();
                if (current.MoveNext())
                {
                    if (!IsRunning || !GoesOnAfter(current.Current)) break;
                }
                else if (IsRunning)
                {
                    _steps.Pop();
                    if (_steps.Count == 0) End();
                }
            }
        }
        catch (Exception error)
        {
            Error = error;
            _runner.Report(this, error);
            if (IsRunning) End();
        }
        finally
        {
            _isStepping = false;
        }

        if (!IsRunning) CleanUp();
    }

    public override string ToString() => _owner.ToString() ?? "Routine";

    /// <summary>Notes what the routine waits for. True when there is nothing to wait for.</summary>
    private bool GoesOnAfter(object? yielded)
    {
        _phase = RoutinePhase.Frame;
        _frame = _runner.Clock.Frame;
        _pass = _runner.Pass;
        _wakeTime = 0;
        _condition = null;
        switch (yielded)
        {
            case null:
                return false;
            case IEnumerator steps:
                _steps.Push(steps);
                return true;
            case Routine other:
                if (!other.IsRunning) return true;
                if (other == this) throw new InvalidOperationException("A routine can't wait for its own end.");
                (other._waiting ??= []).Add(this);
                _isWaitingForRoutine = true;
                return false;
            case Wait.ForSelf self:
                self.Take(this);
                return true;
            case Wait.ForSeconds seconds:
                _isScaled = seconds.IsScaled;
                _wakeTime = (seconds.IsScaled ? _runner.Clock.Time : _runner.Clock.UnscaledTime) + seconds.Length;
                return false;
            case Wait.ForPhase phase:
                _phase = phase.Phase;
                return false;
            case Wait.ForCondition wait:
                _condition = wait.Condition;
                return false;
            case IAwaited awaited:
                _condition = IsDone(awaited);
                return false;
            default:
                throw new InvalidOperationException(
                    $"A routine can't wait for {yielded.GetType().Name}. Yield null, a Wait, or another routine.");
        }
    }

    // Apart from the switch, which would pay for the closure at each of its calls.
    private static Func<bool> IsDone(IAwaited awaited) => () => awaited.IsDone;

    /// <summary>Those who wait for this one go on in the same frame, but never inside the call that ended it.</summary>
    private void End()
    {
        IsRunning = false;
        if (_waiting is not null)
            foreach (var routine in _waiting)
                _runner.GoOn(routine);
        _waiting = null;
        if (!_isStepping) CleanUp();
    }

    private void CleanUp()
    {
        while (_steps.TryPop(out var steps))
        {
            try
            {
                (steps as IDisposable)?.Dispose();
            }
            catch (Exception error)
            {
                _runner.Report(this, error);
            }
        }
    }
}
