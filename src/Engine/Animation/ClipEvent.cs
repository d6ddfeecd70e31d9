namespace Arena.Engine.Animation;

/// <summary>At this time of its clip, a receiver is called by name with an argument.</summary>
public readonly record struct ClipEvent(float Time, string Receiver, object? Argument);
