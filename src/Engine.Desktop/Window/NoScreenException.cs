namespace Arena.Engine.Desktop.Window;

/// <summary>Nothing can be drawn, and no window can tell of it. The message is for the console.</summary>
public sealed class NoScreenException(string message) : Exception(message);
