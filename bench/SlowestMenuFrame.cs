namespace Arena.Bench;

/// <summary>Keeps the slowest of the frames that it is given, and what that one showed.</summary>
internal sealed class SlowestMenuFrame(ScreenReader screen)
{
    private FrameCost _cost;
    private string _windows = "";

    public void Add(FrameCost cost)
    {
        if (cost.Time > _cost.Time) (_cost, _windows) = (cost, screen.ShownWindows());
    }

    public void Print(string name)
    {
        Console.WriteLine($"  a frame of {_windows} took {_cost}");
        Figure.Print(name, _cost.Time, "ms", 33);
    }
}
