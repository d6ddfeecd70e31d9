namespace Arena.Bench.Journey;

/// <param name="State">Of the world and the interface: where two runs differ in it, they have parted.</param>
/// <param name="Shown">What the frame was about, for the reader.</param>
/// <param name="Enemies">How many there were.</param>
internal readonly record struct RecordedFrame(FrameCost Cost, ulong State, string Shown, int Enemies);
