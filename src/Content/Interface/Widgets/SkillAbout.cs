using Arena.Game.Foundation.Localization;

namespace Arena.Content.Interface.Widgets;

/// <summary>Says what the skill does whose name another label shows.</summary>
public sealed class SkillAbout(LocalizedTextMeshController name, LocalizedTextMeshController about) : Component, ILateUpdate
{
    private string? _nameKey;

    public void LateUpdate(float deltaTime)
    {
        if (name.Key != _nameKey) about.SetKey($"{_nameKey = name.Key}.About");
    }
}
