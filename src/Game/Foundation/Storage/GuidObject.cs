using System.Security.Cryptography;
using System.Text;

namespace Arena.Game.Foundation.Storage;

/// <summary>An authored thing that saved data refers to. Two of them are the same kind of thing when their keys are equal.</summary>
public abstract class GuidObject : AuthoredAsset
{
    private string? _key;

    /// <summary>
    /// A GUID as text. Unless it is written down it follows from the thing's name, so that it is the same in every run.
    /// </summary>
    public string SecretUniqueKey
    {
        get => _key ??= GuidOf(StableName).ToString();
        set => _key = value;
    }

    public Guid Guid => Guid.Parse(SecretUniqueKey);

    /// <summary>Renaming a thing takes it out of the players' saved data.</summary>
    protected virtual string StableName => AssetName;

    /// <summary>Draws a random key, which lasts for this run unless content writes it down.</summary>
    public void Generate() => _key = Guid.NewGuid().ToString();

    private Guid GuidOf(string name)
    {
        if (name.Length == 0) throw new InvalidOperationException($"A {GetType().Name} needs a name, because saved data refers to it.");
        return new(SHA256.HashData(Encoding.UTF8.GetBytes($"{GetType().Name}/{name}")).AsSpan(0, 16));
    }
}
