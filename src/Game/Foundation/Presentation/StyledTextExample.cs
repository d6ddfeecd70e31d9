namespace Arena.Game.Foundation.Presentation;

/// <summary>Logs a text with the chosen styles, to try how the tags nest.</summary>
public sealed class StyledTextExample : Component
{
    public string Text { get; set; } = "";
    public Color Color { get; set; } = Color.White;
    public bool SetSize { get; set; }
    public int Size { get; set; }

    protected override void OnStart()
    {
        var text = StyledText.SetColor(Text, Color);
        if (SetSize) text = StyledText.SetSize(text, Size);
        World.Logger.Info(StyledText.Bold(StyledText.Italic(text)));
    }
}
