namespace Arena.Game.Foundation.Settings;

/// <summary>
/// Something that content writes down once and many share. Nobody changes it while the game runs.
/// </summary>
public abstract class AuthoredAsset
{
    /// <summary>For messages, logs and saved keys; the player never reads it.</summary>
    public string AssetName { get; set; } = "";

    public override string ToString() => AssetName.Length > 0 ? AssetName : GetType().Name;
}
