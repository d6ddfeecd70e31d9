using Arena.Engine.Storage;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Interface.Windows;

/// <summary>Says another tip with each start of the game, in their order: the first start leads straight into a battle.</summary>
public sealed class LoadingTip(LocalizedTextMeshController text) : Component
{
    private const string CountKey = "LoadingTipsShown";

    private IPreferenceStore _preferences = null!;

    public void Construct(IPreferenceStore preferences) => _preferences = preferences;

    protected override void OnCreated()
    {
        var shown = _preferences.GetInt(CountKey);
        _preferences.SetInt(CountKey, shown + 1);
        var (phrase, keys) = InterfaceTexts.LoadingTips[shown % InterfaceTexts.LoadingTips.Count];
        text.Parameter = string.Join(", ", keys.Select(World.Input.Device.LabelOf));
        text.SetKey(phrase);
    }
}
