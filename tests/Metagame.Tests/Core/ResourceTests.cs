using Arena.Engine.Reactive;

namespace Arena.Common.Metagame.Tests.Core;

public class ResourceTests
{
    private static readonly CharacterId Lynx = new("Lynx");

    [Fact]
    public void Arithmetic_makes_new_resources_and_may_go_below_zero()
    {
        var cash = new Cash(10);
        Assert.Equal(new Cash(15), Resource.Add(cash, new Cash(5)));
        Assert.Equal(new HeroToken(-2), Resource.Subtract(new HeroToken(1), new HeroToken(3)));
        Assert.Equal(10, cash.Amount);
    }

    [Fact]
    public void Only_what_counts_the_same_thing_can_be_combined()
    {
        AssertMismatch("added", () => Resource.Add(new ChestSet(new("A"), 1), new ChestSet(new("B"), 1)));
        AssertMismatch("subtracted", () => Resource.Subtract(new Cash(1), new HeroToken(1)));
        AssertMismatch("compared", () => Resource.Compare(new CharacterParts(Lynx, 1), new CharacterShards(Lynx, 1)));

        var chests = new ChestSet(new("A"), 1);
        AssertMismatch("added", () => chests.Add(new(new("B"), 1)));
        Assert.Equal(1, chests.Amount);
    }

    [Fact]
    public void Currencies_compare_by_amount()
    {
        Cash? missing = null;
        Assert.True(new Cash(0) < new Cash(1) && new Cash(1) >= new Cash(1));
        Assert.True(missing == null && new Cash(0) != missing);
        Assert.False(new Cash(3).Equals((object)new AdToken(3)));
    }

    [Fact]
    public void Subscribers_hear_the_amount_and_then_every_change()
    {
        var heard = new List<int>();
        var cash = new Cash(10);
        using var subscription = cash.Subscribe(heard.Add);
        cash.Add(new(0));
        cash.Add(new(5));
        cash.Subtract(new(15));
        Assert.Equal([10, 15, 0], heard);
    }

    [Fact]
    public void An_id_is_required()
    {
        Assert.StartsWith("Argument 'chestId' can't be empty.",
            Assert.Throws<ArgumentException>(() => new ChestSet(new(""), 1)).Message);
        Assert.StartsWith("Argument 'characterId' can't be null.",
            Assert.Throws<ArgumentNullException>(() => new CharacterParts(new(null), 1)).Message);
    }

    private static void AssertMismatch(string verb, Action action) =>
        Assert.Equal($"Only matchable resources can be {verb}.", Assert.Throws<ArgumentException>(action).Message);
}
