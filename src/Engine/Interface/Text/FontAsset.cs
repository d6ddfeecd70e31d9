namespace Arena.Engine.Interface.Text;

/// <summary>A font of the interface. Whoever draws texts knows the file of this name.</summary>
public sealed record FontAsset(string Name)
{
    public static readonly FontAsset Standard = new("standard");
}
