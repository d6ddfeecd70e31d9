using Arena.Engine.Storage;
using Arena.Game.Foundation.Settings;

namespace Arena.Game.Foundation.Storage;

/// <summary>An entry of a database that the player can open.</summary>
public abstract class DBObject : GuidObject
{
    public Sprite? Icon { get; set; }

    public bool IsOpen(IPreferenceStore preferences) => preferences.GetInt(SecretUniqueKey) != 0;

    public void SetOpen(IPreferenceStore preferences, bool isOpen) => preferences.SetInt(SecretUniqueKey, isOpen ? 1 : 0);
}
