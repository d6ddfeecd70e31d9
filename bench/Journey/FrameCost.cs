namespace Arena.Bench.Journey;

/// <summary>What a frame took, in milliseconds. Compiling and collecting are shares of the other parts.</summary>
/// <param name="Simulation">Also what the robot and the bench do before the frame.</param>
/// <param name="Waiting">For the driver, which goes on drawing after it has been handed the picture.</param>
/// <param name="Garbage">In bytes.</param>
internal readonly record struct FrameCost(
    double Simulation, double Interface, double Drawing, double Waiting, double Compiling, double Collecting, long Garbage)
{
    public double Time => Simulation + Interface + Drawing + Waiting;

    public override string ToString() => FormattableString.Invariant(
        $"{Time:0.0} ms: simulation {Simulation:0.0}, interface {Interface:0.0}, drawing {Drawing:0.0}, ")
        + FormattableString.Invariant(
            $"waiting for the picture {Waiting:0.0}; in them compiling {Compiling:0.0} and collecting {Collecting:0.0}");
}
