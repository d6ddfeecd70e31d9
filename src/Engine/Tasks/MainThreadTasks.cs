using System.Collections.Concurrent;

namespace Arena.Engine.Tasks;

/// <summary>
/// Makes awaited tasks go on in the frame loop: whatever thread completes them, the code after an await
/// runs on the main thread in the frame's place for it.
/// </summary>
public sealed class MainThreadTasks : SynchronizationContext
{
    private static readonly AsyncLocal<MainThreadTasks> LastMade = new();

    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _ready = new();
    private readonly Queue<(SendOrPostCallback Call, object? State)> _readyAtEnd = new();
    private readonly Action<string, Exception> _report;
    private List<TaskCompletionSource> _nextFrame = [];
    private List<TaskCompletionSource> _thisFrame = [];
    private List<TaskCompletionSource> _atEndOfFrame = [];
    private List<TaskCompletionSource> _ending = [];
    private int _endingThread = -1;

    internal MainThreadTasks(Action<string, Exception> report)
    {
        _report = report;

        // A world that is made inside another one's frame only serves that one.
        if (Current is not MainThreadTasks) LastMade.Value = this;
    }

    /// <summary>Those of the world whose frame is running; between frames, of the world that the caller has made last.</summary>
    internal static MainThreadTasks? Nearest => Current as MainThreadTasks ?? LastMade.Value;

    /// <summary>
    /// For a task that the game completes itself. Who awaits it goes on in the frame's place for tasks;
    /// with a plain completion source he would run inside the call that completes it.
    /// </summary>
    public static TaskCompletionSource<T> NewCompletion<T>() => new(TaskCreationOptions.RunContinuationsAsynchronously);

    public static TaskCompletionSource NewCompletion() => new(TaskCreationOptions.RunContinuationsAsynchronously);

    /// <summary>Goes on in the next frame.</summary>
    public Task NextFrame() => WaitIn(_nextFrame);

    /// <summary>Goes on when the layouts of this frame are settled, just before it is drawn.</summary>
    public Task EndOfFrame() => WaitIn(_atEndOfFrame);

    /// <summary>Runs a task that nobody awaits. An error is logged with the owner's name; being cancelled is none.</summary>
    public void Run(string owner, Func<Task> task)
    {
        using var _ = Enter();
        Observe(owner, task);
    }

    public override void Post(SendOrPostCallback d, object? state)
    {
        if (_endingThread == Environment.CurrentManagedThreadId) _readyAtEnd.Enqueue((d, state));
        else _ready.Enqueue((d, state));
    }

    public override void Send(SendOrPostCallback d, object? state) =>
        throw new NotSupportedException("The main thread can't be waited for. Use Post.");

    public override SynchronizationContext CreateCopy() => this;

    internal void Report(string owner, Exception error) => _report(owner, error);

    /// <summary>While the result lives, an await on this thread comes back here.</summary>
    internal Entered Enter() => new(this);

    internal void BeginFrame() => (_thisFrame, _nextFrame) = (_nextFrame, _thisFrame);

    /// <summary>Runs what was ready when the call came; what that makes ready waits for the next frame.</summary>
    internal void Resume()
    {
        Complete(_thisFrame);
        for (var count = _ready.Count; count > 0 && _ready.TryDequeue(out var next); count--) Call(next.Call, next.State);
    }

    internal void ResumeEndOfFrame()
    {
        if (_atEndOfFrame.Count == 0) return;
        (_ending, _atEndOfFrame) = (_atEndOfFrame, _ending);

        // Completing them posts the code that waited for this moment, and nothing else may slip in.
        _endingThread = Environment.CurrentManagedThreadId;
        Complete(_ending);
        _endingThread = -1;
        while (_readyAtEnd.TryDequeue(out var next)) Call(next.Call, next.State);
    }

    private static Task WaitIn(List<TaskCompletionSource> waiting)
    {
        var moment = NewCompletion();
        waiting.Add(moment);
        return moment.Task;
    }

    private static void Complete(List<TaskCompletionSource> waiting)
    {
        foreach (var moment in waiting) moment.SetResult();
        waiting.Clear();
    }

    private async void Observe(string owner, Func<Task> task)
    {
        try
        {
            await task();
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            _report(owner, error);
        }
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
