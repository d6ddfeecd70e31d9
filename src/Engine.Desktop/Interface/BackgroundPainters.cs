using System.Collections.Concurrent;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// Paints slow pictures beside the game. Its threads are its own, since the pool may be busy with an arena, and start only once: while
/// all processors are busy, each start can hold up the frame for some milliseconds.
/// </summary>
internal sealed class BackgroundPainters : IDisposable
{
    private const int MostThreads = 3;

    private readonly BlockingCollection<Task> _orders = [];

    public BackgroundPainters()
    {
        for (var i = 0; i < Math.Min(MostThreads, Environment.ProcessorCount); i++)
            new Thread(Work) { IsBackground = true, Name = "Painter" }.Start();
    }

    public void Order(Painting painting) => _orders.Add(new(painting.Pack));

    public void Dispose() => _orders.CompleteAdding();

    /// <summary>An order that fails leaves its error with its task, and the thread goes on.</summary>
    private void Work()
    {
        foreach (var order in _orders.GetConsumingEnumerable()) order.RunSynchronously();
    }
}
