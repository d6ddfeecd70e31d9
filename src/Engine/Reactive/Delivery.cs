using Arena.Engine.Logging;
using Arena.Engine.Tasks;
using R3;

namespace Arena.Engine.Reactive;

/// <summary>Tells subscribers. An error of one is logged with its owner's name and keeps the news from nobody else.</summary>
internal static class Delivery
{
    public static void Tell<T>(IObserver<T> subscriber, T value)
    {
        try
        {
            subscriber.OnNext(value);
        }
        catch (Exception error)
        {
            if (MainThreadTasks.Nearest is { } tasks) tasks.Report($"Subscriber {subscriber}", error);
            else new ConsoleLogger().Error($"Subscriber {subscriber}, in a program without a world", error);
        }
    }

    /// <summary>What happens, as an observable without memory.</summary>
    public sealed class Event<T> : IObservable<T>, IDisposable
    {
        private readonly Subject<T> _subject = new();

        public void Raise(T value) => _subject.OnNext(value);

        public IDisposable Subscribe(IObserver<T> observer) =>
            _subject.Subscribe(observer, static (value, to) => Tell(to, value), static (_, to) => to.OnCompleted());

        public void Dispose() => _subject.Dispose();
    }
}
