namespace Arena.Common.Metagame.Core;

/// <summary>A number of chests of one kind.</summary>
public sealed class ChestSet : Resource<ChestSet>
{
    public ChestSet(ChestId chestId, int amount) : base(amount)
    {
        AssertUtils.NotEmpty(chestId);
        ChestId = chestId;
    }

    public ChestId ChestId { get; private set; }

    public override bool IsMatch(IResource? other) => other is ChestSet chests && chests.ChestId == ChestId;
    public override Resource Clone() => new ChestSet(ChestId, Amount);
}
