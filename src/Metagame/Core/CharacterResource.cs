namespace Arena.Common.Metagame.Core;

/// <summary>A resource that is counted for each hero apart.</summary>
public abstract class CharacterResource<TSelf> : Resource<TSelf> where TSelf : CharacterResource<TSelf>
{
    protected CharacterResource(CharacterId characterId, int amount) : base(amount)
    {
        AssertUtils.NotEmpty(characterId);
        CharacterId = characterId;
    }

    public CharacterId CharacterId { get; private set; }

    public override bool IsMatch(IResource? other) => other is TSelf resource && resource.CharacterId == CharacterId;
}
