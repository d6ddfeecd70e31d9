using System.Collections;

namespace Arena.Engine.Routines;

/// <summary>A running sequence of steps. Ask it whether it still runs, stop it, or yield it to wait for its end.</summary>
public sealed class Routine
{
    private readonly RoutineRunner _runner;
    private readonly string _name;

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

    internal Routine(RoutineRunner runner, IEnumerator steps, string name)
    {
        _runner = runner;
        _name = name;
        _steps.Push(steps);
    }

    public bool IsRunning { get; private set; } = true;

    /// <summary>What ended the routine before its time.</summary>
    public Exception? Error { get; private set; }

    /// <summary>Abandons the routine and those that it yielded. A step that is just running ends, and is the last one.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        End();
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
        if (_isStepping) return;
        _isStepping = true;
        try
        {
            while (IsRunning)
            {
                var current = _steps.Peek();
                if (!current.MoveNext())
                {
                    if (!IsRunning) break;
                    _steps.Pop();
                    if (_steps.Count > 0) continue;
                    End();
                    break;
                }

                if (!IsRunning || !GoesOnAfter(current.Current)) break;
            }
        }
        catch (Exception error)
        {
            Error = error;
            _runner.Report(_name, error);
            End();
        }
        finally
        {
            _isStepping = false;
        }
    }

    public override string ToString() => _name;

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
                (other._waiting ??= []).Add(this);
                _isWaitingForRoutine = true;
                return false;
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
            default:
                throw new InvalidOperationException($"A routine can't wait for {yielded.GetType().Name}. Yield null, a Wait, or another routine.");
        }
    }

    /// <summary>Those who wait for this one go on at once, in the same frame.</summary>
    private void End()
    {
        IsRunning = false;
        _steps.Clear();
        if (_waiting is not { } waiting) return;
        _waiting = null;
        foreach (var routine in waiting)
        {
            routine._isWaitingForRoutine = false;
            if (routine.IsRunning) routine.Step();
        }
    }
}
