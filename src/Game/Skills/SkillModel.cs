namespace Arena.Game.Skills;

/// <summary>What a skill is built from. Models of one class with the same key stand for the same skill.</summary>
public abstract class SkillModel : AuthoredAsset
{
    private string? _skillName;

    public string Key
    {
        get;
        set
        {
            field = value;
            _skillName = null;
        }
    } = "";

    // Kept, since units look their skills up by it in every frame.
    public string SkillName => _skillName ??= $"{Key}_{Kind}_{GetType().Name}";

    private protected abstract string Kind { get; }
}

/// <summary>An entry of a unit's, a weapon's or a stage's list of skills.</summary>
public sealed record ActiveSkillContainer(ActiveSkillModel SkillModel);
