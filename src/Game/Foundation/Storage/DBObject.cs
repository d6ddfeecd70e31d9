using Arena.Engine.Storage;

namespace Arena.Game.Foundation.Storage;

/// <summary>An entry of a database that the player can open.</summary>
public abstract class DBObject : GuidObject
{
    public Sprite? Icon { get; set; }

    public bool IsOpen(IPreferenceStore preferences) => preferences.GetSwitch(SecretUniqueKey, fallback: false);

    public void SetOpen(IPreferenceStore preferences, bool isOpen) => preferences.SetSwitch(SecretUniqueKey, isOpen);
}
