using System.Collections.Concurrent;

namespace Arena.Engine.Tasks;

/// <summary>
/// Makes awaited tasks go on in the frame loop: whatever thread completes them, the code after an await
/// runs on the main thread in the frame's place for it, never inside the call that completed the task.
/// </summary>
public sealed class MainThreadTasks : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _ready = new();
    private readonly Action<string, Exception> _report;
    private List<TaskCompletionSource> _atEndOfFrame = [];
    private List<TaskCompletionSource> _ending = [];

    internal MainThreadTasks(Action<string, Exception> report) => _report = report;

    /// <summary>Goes on in the next frame.</summary>
    public Task NextFrame()
    {
        var next = NewCompletion();
        Post(static state => ((TaskCompletionSource)state!).SetResult(), next);
        return next.Task;
    }

    /// <summary>Goes on when the layouts of this frame are settled, just before it is drawn.</summary>
    public Task EndOfFrame()
    {
        var end = NewCompletion();
        _atEndOfFrame.Add(end);
        return end.Task;
    }

    /// <summary>Runs a task that nobody awaits. An error is logged with the owner's name.</summary>
    public async void Run(string owner, Func<Task> task)
    {
        try
        {
            await task();
        }
        catch (Exception error)
        {
            _report(owner, error);
        }
    }

    public override void Post(SendOrPostCallback call, object? state) => _ready.Enqueue((call, state));

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>While the result lives, an await on this thread comes back here.</summary>
    internal Entered Enter() => new(this);

    /// <summary>Runs what was ready when the call came; what that makes ready waits for the next frame.</summary>
    internal void Resume()
    {
        for (var count = _ready.Count; count > 0 && _ready.TryDequeue(out var next); count--) Call(next.Call, next.State);
    }

    internal void ResumeEndOfFrame()
    {
        if (_atEndOfFrame.Count == 0) return;
        (_ending, _atEndOfFrame) = (_atEndOfFrame, _ending);
        var before = _ready.Count;
        foreach (var end in _ending) end.SetResult();
        _ending.Clear();
        var ended = _ready.Count - before;

        // Only the code that waited for this moment runs now; what was ready before keeps its place in the next frame.
        for (var i = 0; i < before && _ready.TryDequeue(out var earlier); i++) _ready.Enqueue(earlier);
        for (; ended > 0 && _ready.TryDequeue(out var next); ended--) Call(next.Call, next.State);
    }

    private void Call(SendOrPostCallback call, object? state)
    {
        try
        {
            call(state);
        }
        catch (Exception error)
        {
            _report("Task", error);
        }
    }

    private static TaskCompletionSource NewCompletion() => new(TaskCreationOptions.RunContinuationsAsynchronously);

    internal readonly struct Entered : IDisposable
    {
        private readonly SynchronizationContext? _before;

        public Entered(SynchronizationContext context)
        {
            _before = Current;
            SetSynchronizationContext(context);
        }

        public void Dispose() => SetSynchronizationContext(_before);
    }
}
