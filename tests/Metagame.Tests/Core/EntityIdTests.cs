namespace Arena.Common.Metagame.Tests.Core;

public class EntityIdTests
{
    [Fact]
    public void Ids_compare_by_text_within_their_kind()
    {
        var hero = new CharacterId("Lynx");
        Assert.True(hero == new CharacterId("Lynx"));
        Assert.Equal(hero, new CharacterId("Lynx"));
        Assert.Equal(hero.GetHashCode(), new CharacterId("Lynx").GetHashCode());
        Assert.True(hero != new CharacterId("lynx"));
        Assert.False(hero.Equals((object)new UnitId("Lynx")));
        Assert.Equal(new UnitId("Lynx"), (UnitId)hero);
    }

    [Fact]
    public void A_missing_id_counts_as_an_id_without_text()
    {
        CharacterId? missing = null;
        var withoutText = (CharacterId)(string?)null;

        Assert.True(missing == withoutText);
        Assert.True((CharacterId)(UnitId?)null == missing);
        Assert.True(new CharacterId("") != missing && new CharacterId("") != withoutText);
        Assert.Null((string?)withoutText);
        Assert.Null(withoutText.ToString());
    }
}
