namespace Arena.Engine.Interface.Layout;

/// <summary>Knows how large its object would like to be.</summary>
public interface IPreferredSize
{
    float PreferredWidth { get; }
    float PreferredHeight { get; }
}

/// <summary>Moves or sizes elements at the end of the frame, when everything else has been said.</summary>
internal interface IArranger
{
    /// <summary>Returns whether anything has moved.</summary>
    bool Arrange();
}
