using System.Reflection;

namespace Arena.Game.Progress;

/// <summary>The version of the running program, in numbers with dots.</summary>
public sealed record ApplicationVersion(string Text)
{
    public static ApplicationVersion Of(Assembly program) => new(program.GetName().Version!.ToString(fieldCount: 3));

    public override string ToString() => Text;
}
