namespace Arena.Game.UI.Binding.Data;

/// <summary>One end of a link that carries values.</summary>
public interface IDataBindTarget
{
    object Owner { get; }
    string MemberName { get; }

    object? GetValue();
    void SetValue(object? value);
}
