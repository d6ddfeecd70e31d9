/*
 * Polls values instead of being told of them: each watch reads its value, compares it with the
 * last one told and calls back on a difference. Two lists hold the watches, one for each moment of
 * comparison. Add compares a new watch at once, and later passes go through the same guarded
 * Compare, so an exception is reported under the watch's name and the pass goes on.
 */
using Arena.Engine.Collections;
using Arena.Engine.Logging;

namespace Arena.Engine.Reactive;

/// <summary>
/// Compares values once a frame and tells of changes then, not in the middle of what changed them:
/// the last blow does not end a level inside its own damage.
/// </summary>
public sealed class Watches
{
    private readonly Action<string, Exception> _report;
    private readonly SharedList<Watch> _everyFrame = new();
    private readonly SharedList<Watch> _afterPhysics = new();

    internal Watches(Action<string, Exception> report) => _report = report;

    /// <summary>Tells the current value at once, then every change. Ends when disposed, or with its owner.</summary>
    public IDisposable EveryFrame<T>(Func<T> read, Action<T> changed, object? owner = null) => Add(_everyFrame, read, changed, owner);

    public IDisposable AfterPhysics<T>(Func<T> read, Action<T> changed, object? owner = null) => Add(_afterPhysics, read, changed, owner);

    internal void Compare() => Compare(_everyFrame);
    internal void CompareAfterPhysics() => Compare(_afterPhysics);

    /// <summary>
    /// The first comparison runs before the caller holds the result, so the callback can't dispose
    /// its watch through it yet.
    /// </summary>
    private Watch<T> Add<T>(SharedList<Watch> list, Func<T> read, Action<T> changed, object? owner)
    {
        var watch = new Watch<T>(list, read, changed, owner);
        list.Add(watch);
        Compare(watch);
        return watch;
    }

    private void Compare(SharedList<Watch> list)
    {
        foreach (var watch in list.Items) Compare(watch);
    }

    private void Compare(Watch watch)
    {
        // Asked before reading, so that read isn't called for an owner that is gone.
        if (watch.IsOver) return;
        try
        {
            watch.Compare();
        }
        catch (Exception error)
        {
            // The watch stays listed after an error and is compared again in the next pass.
            _report(watch.Name, error);
        }
    }

    private abstract class Watch(SharedList<Watch> list, object? owner) : IDisposable
    {
        private bool _isDisposed;

        public abstract string Name { get; }

        /// <summary>
        /// Asking has an effect: a watch whose owner is no longer alive disposes itself here and
        /// leaves its list. Without an owner it lasts until disposed.
        /// </summary>
        public bool IsOver
        {
            get
            {
                if (!_isDisposed && owner is not null && !Scenes.Life.IsAlive(owner)) Dispose();
                return _isDisposed;
            }
        }

        public abstract void Compare();

        public void Dispose()
        {
            _isDisposed = true;
            list.Remove(this);
        }
    }

    private sealed class Watch<T>(SharedList<Watch> list, Func<T> read, Action<T> changed, object? owner) : Watch(list, owner)
    {
        private T? _known;
        /// <summary>
        /// Tells "nothing told yet" from a known default: a first value of 0 equals an unset
        /// _known, but must still be told.
        /// </summary>
        private bool _hasTold;

        public override string Name => $"Watch of {Owner.Of(changed)}";

        public override void Compare()
        {
            var value = read();
            if (_hasTold && EqualityComparer<T>.Default.Equals(value, _known)) return;
            // Noted before the callback: if that throws, the same value isn't told again. If read
            // throws, nothing is noted.
            _known = value;
            _hasTold = true;
            changed(value);
        }
    }
}
