/*
 * Tests values kept in a store under a key, here dates and flags. Each test writes through one
 * storage object and reads through a fresh one on the same MemoryStore, so that the stored text is
 * checked and not a value held in memory.
 */
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Tests.Foundation;

public class StoredValueTests
{
    private readonly MemoryStore _store = new();

    [Theory]
    [InlineData(DateTimeKind.Utc, "Z")]
    [InlineData(DateTimeKind.Unspecified, "67")]
    public void A_date_comes_back_as_it_was(DateTimeKind kind, string end)
    {
        // 1234567 ticks are 0.1234567 seconds, which uses all seven decimals: an unspecified date
        // ends in its last digits "67", a UTC one in "Z".
        var date = new DateTime(2026, 12, 19, 12, 30, 43, kind).AddTicks(1234567);
        new DateTimeStorageData(_store, "date").Value = date;

        var read = new DateTimeStorageData(_store, "date").Value;
        Assert.Equal((date, kind), (read, read.Kind));
        Assert.EndsWith(end, _store.GetText("date"));
    }

    [Fact]
    public void A_date_that_was_never_stored_is_the_first_one()
    {
        Assert.Equal(DateTime.MinValue, new DateTimeStorageData(_store, "date").Value);
        _store.SetText("date", "tomorrow");
        Assert.Throws<FormatException>(() => new DateTimeStorageData(_store, "date").Value);
    }

    [Fact]
    public void Without_auto_save_only_saving_writes()
    {
        // Auto save is off and the default is true, so the assigned false stays in memory and a
        // fresh reader still gets true.
        var value = new BoolStorageData(_store, "open", false, true) { Value = false };
        Assert.True(new BoolStorageData(_store, "open", defaultValue: true).Value);

        value.Save();
        // Saving an untouched object must write back the stored false, not its own default.
        new BoolStorageData(_store, "open", defaultValue: true).Save();
        Assert.False(new BoolStorageData(_store, "open", defaultValue: true).Value);
    }

    [Fact]
    public void Everybody_hears_of_an_assignment_even_of_the_same_value()
    {
        var value = new BoolStorageData(_store, "open");
        var heard = new List<string>();
        value.RegisterSetter(isOpen => heard.Add($"first {isOpen}"));
        value.RegisterSetter(isOpen => heard.Add($"second {isOpen}"));
        // Drops whatever the registrations themselves reported, so that the list holds the
        // assignment alone.
        heard.Clear();

        value.Value = false;

        Assert.Equal(["first False", "second False"], heard);
    }
}
