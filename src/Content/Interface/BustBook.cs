namespace Arena.Content.Interface;

/// <summary>Pictures of heads and shoulders, which somebody takes while the game loads.</summary>
public sealed class BustBook
{
    private readonly Dictionary<string, Texture> _busts = [];

    public void Add(string figure, Texture bust) => _busts[figure] = bust;

    /// <summary>Nothing until the picture was taken.</summary>
    public Texture? Find(string figure) => _busts.GetValueOrDefault(figure);
}
