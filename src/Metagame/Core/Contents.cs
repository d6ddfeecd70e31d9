using Arena.Common.Metagame.Utils;

namespace Arena.Common.Metagame.Core;

public sealed class ResourceContent(IResource resource) : IContent
{
    public IResource Resource { get; private set; } = AssertUtils.NotNull(resource);

    public bool IsMatch(IContent? other) => other is ResourceContent content && content.Resource.IsMatch(Resource);
    public IContent Clone() => new ResourceContent(Resource.Clone());
}

public sealed class SkillContent : IContent
{
    public SkillContent(SkillId skillId, int level)
    {
        AssertUtils.NotEmpty(skillId);
        SkillId = skillId;
        Level = level;
    }

    public SkillId SkillId { get; private set; }
    public int Level { get; private set; }

    public bool IsMatch(IContent? other) => other is SkillContent content && content.SkillId == SkillId;
    public IContent Clone() => new SkillContent(SkillId, Level);
}

/// <summary>A skill lent for one level.</summary>
public sealed class TemporarySkillContent : IContent
{
    public TemporarySkillContent(SkillId skillId, int level)
    {
        AssertUtils.NotEmpty(skillId);
        SkillId = skillId;
        Level = level;
    }

    public SkillId SkillId { get; private set; }
    public int Level { get; private set; }

    public bool IsMatch(IContent? other) => other is TemporarySkillContent content && content.SkillId == SkillId;
    public IContent Clone() => new TemporarySkillContent(SkillId, Level);
}

public class CharacterContent : IContent
{
    public CharacterContent(CharacterId characterId, int level)
    {
        AssertUtils.NotEmpty(characterId);
        CharacterId = characterId;
        Level = level;
    }

    public CharacterId CharacterId { get; private set; }
    public int Level { get; private set; }

    public virtual bool IsMatch(IContent? other) =>
        other is CharacterContent content && content.CharacterId == CharacterId;

    public virtual IContent Clone() => new CharacterContent(CharacterId, Level);
}

/// <summary>A hero lent for one level.</summary>
public sealed class TemporaryCharacterContent : IContent
{
    public TemporaryCharacterContent(CharacterId characterId, int level)
    {
        AssertUtils.NotEmpty(characterId);
        CharacterId = characterId;
        Level = level;
    }

    public CharacterId CharacterId { get; private set; }
    public int Level { get; private set; }

    public bool IsMatch(IContent? other) =>
        other is TemporaryCharacterContent content && content.CharacterId == CharacterId;

    public IContent Clone() => new TemporaryCharacterContent(CharacterId, Level);
}

/// <summary>Interstitial advertisements are gone for good.</summary>
public class NoAdsContent : IContent
{
    public virtual bool IsMatch(IContent? other) => other is NoAdsContent;
    public virtual IContent Clone() => new NoAdsContent();
}
