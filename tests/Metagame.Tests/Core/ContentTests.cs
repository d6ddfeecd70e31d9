namespace Arena.Common.Metagame.Tests.Core;

public class ContentTests
{
    private static readonly SkillId Kick = new("Kick");
    private static readonly CharacterId Lynx = new("Lynx");

    public static readonly TheoryData<IContent, IContent, bool> Pairs = new()
    {
        { new SkillContent(Kick, 1), new SkillContent(new("Kick"), 3), true },
        { new SkillContent(Kick, 1), new TemporarySkillContent(Kick, 1), false },
        { new CharacterContent(Lynx, 1), new CharacterContent(Lynx, 2), true },
        { new CharacterContent(Lynx, 1), new TemporaryCharacterContent(Lynx, 1), false },
        { new ResourceContent(new Cash(10)), new ResourceContent(new Cash(99)), true },
        { new ResourceContent(new ChestSet(new("A"), 1)), new ResourceContent(new ChestSet(new("B"), 1)), false },
        { new NoAdsContent(), new NoAdsContent(), true },
    };

    [Theory, MemberData(nameof(Pairs))]
    public void Contents_match_when_they_grant_the_same_thing(IContent a, IContent b, bool expected)
    {
        Assert.Equal(expected, a.IsMatch(b));
        Assert.Equal(expected, b.IsMatch(a));
        Assert.True(a.IsMatch(a.Clone()));
        Assert.False(a.IsMatch(null));
    }

    [Fact]
    public void A_copied_item_owns_its_resource()
    {
        var item = new ContentItem(new ResourceContent(new Cash(10)), Rarity.Rare, hideByDefault: true);
        var copy = item.Clone();
        ((Cash)((ResourceContent)copy.Content).Resource).Add(new(5));

        Assert.Equal(10, ((ResourceContent)item.Content).Resource.Amount);
        Assert.Equal((Rarity.Rare, true), (copy.Rarity, copy.IsHide));
    }

    [Fact]
    public void Prices_know_when_nothing_is_to_be_paid()
    {
        var price = new ResourcePrice([new Cash(0), new HeroToken(1)]);
        Assert.False(price.IsZero);
        Assert.Equal(new HeroToken(1), price.FindResource<HeroToken>());
        Assert.Null(price.FindResource<AdToken>());
        Assert.True(ResourcePrice.Zero.IsZero && InAppPurchasePrice.Zero.IsZero);
        Assert.False(new InAppPurchasePrice(new("pack")).IsZero);
    }

    [Fact]
    public void A_drop_is_taken_once()
    {
        var first = new ChestDropItem(Guid.NewGuid(), new(new NoAdsContent(), Rarity.Common, false));
        var second = new ChestDropItem(Guid.NewGuid(), new(new NoAdsContent(), Rarity.Common, false));
        var result = new ChestDropResult(new("Wood"), [first, second]);

        Assert.Null(result.TakeDropItem(Guid.NewGuid()));
        Assert.Same(first, result.TakeDropItem(first.Id));
        Assert.Equal([second], result.TakeAllDropItems());
        Assert.True(result.IsEmpty);
        Assert.Empty(result.TakeAllDropItems());
    }
}
