/*
 * Formats a message with an optional variable and logs it on entry.
 */
using System.Diagnostics;
using System.Globalization;

namespace Arena.Game.Skills.Graphs.Nodes.Utility;

/// <summary>For authors: a release build logs nothing.</summary>
[NodeInfo("Utility/Log", "Выводит в консоль сообщение", Name = "Log", Color = NodeColors.Utility)]
public sealed class LogTaskNode : TwoSideSkillNode
{
    public SharedVariable? Variable;
    public StringSharedVariable Message = new();
    public bool SetColor;
    public Color MessageColor;

    public string Text
    {
        get
        {
            // No variable gives an empty argument, while a variable without a value gives the word
            // null: "hp {0}" becomes "hp null".
            var argument = Variable is null ? "" : Variable.GetValue() ?? "null";
            var text = string.Format(CultureInfo.InvariantCulture, Message.Value ?? "", argument);
            return SetColor ? $"<color={MessageColor.ToHex()}>{text}</color>" : text;
        }
    }

    protected override void OnEnter() => Write();

    /// <summary>
    /// Without DEBUG the call in OnEnter is left out, so Text is not even formatted.
    /// </summary>
    [Conditional("DEBUG")]
    private void Write()
    {
        if (Text is { Length: > 0 } text) World.Logger.Info(text);
    }
}
