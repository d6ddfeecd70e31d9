using Arena.Engine.Reactive;

namespace Arena.Common.Metagame.State;

public sealed class CharacterSetState
{
    public CharacterId? SelectedCharacter { get; set; }

    /// <summary>Selected again when a hero on trial goes away.</summary>
    public CharacterId? PreviousSelectedCharacter { get; set; }

    public List<CharacterState> Characters { get; set; } = [];
    public List<CharacterState> TemporaryCharacters { get; set; } = [];
}

public sealed class CharacterState
{
    public required CharacterId Id { get; set; }

    /// <summary>0 for a hero that is not obtained.</summary>
    public ReactiveProperty<int> Level { get; set; } = new(0);

    public List<SkillState> Skills { get; set; } = [];
    public List<SkillState> TemporarySkills { get; set; } = [];
}

public sealed class SkillState
{
    public required SkillId Id { get; set; }

    /// <summary>0 for a skill that is not obtained.</summary>
    public ReactiveProperty<int> Level { get; set; } = new(0);
}
