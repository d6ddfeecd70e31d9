/*
 * Keeps the slowest frame of two kinds, those just after a change of hero and the rest, and prints
 * both. Add has to be called once per frame, because it also counts down the frames that belong to
 * a change.
 */
using Arena.Game.Services;

namespace Arena.Bench;

/// <summary>The slowest frames between battles. A change of hero has a figure of its own: his costume has to be loaded.</summary>
internal sealed class MenuFrames
{
    private const int FramesOfAChange = 5;

    private readonly ScreenReader _screen;
    private Frame _slowest;
    private Frame _slowestChange;
    private int _changeFramesLeft;

    public MenuFrames(HostedGame run, ScreenReader screen)
    {
        _screen = screen;
        run.Game.Container.Resolve<ICharactersProvider>().CharacterSelected += _ => _changeFramesLeft = FramesOfAChange;
    }

    public void Add(FrameCost cost)
    {
        // The event sets the counter to 5, so the next five calls see 5 to 1 and go to the change.
        // Below that it just runs on into the negative, until another change resets it.
        ref var slowest = ref _changeFramesLeft-- > 0 ? ref _slowestChange : ref _slowest;
        if (cost.Time > slowest.Cost.Time) slowest = new(_screen.ShownWindows(), cost);
    }

    public void Print()
    {
        Print("journey.windows.frame.slowest", _slowest, goal: 50);
        Print("journey.hero-change.frame.slowest", _slowestChange, goal: 100);
    }

    private static void Print(string name, Frame frame, double goal)
    {
        Console.WriteLine($"  a frame of {frame.Windows} took {frame.Cost}");
        Figure.Print(name, frame.Cost.Time, "ms", goal);
    }

    private readonly record struct Frame(string Windows, FrameCost Cost);
}
