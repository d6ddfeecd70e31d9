/*
 * Checks the encrypted preferences from both sides of the encryption. The tests go through
 * EncryptedPreferences with plain keys and values, then look into the raw MemoryStore beneath it
 * under the encrypted entry name. xUnit builds the class anew for each test, so no test sees
 * another's entries or log lines.
 */
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Tests.Progress;

public class EncryptedPreferencesTests
{
    // Made by another program from the documented form. Saved games in the wild look like this.
    private const string CoinsEntry = "ENC-JlA3f6XOrb6g2xvGttYG6w==";
    /// <summary>
    /// The leading character tells the kind of value and stands outside the base64: 2 for text, 1
    /// for an int, 0 for a float.
    /// </summary>
    private const string GreetingAsText = "2aFNv2MxMwO9Z6ZLo7mxO+GhkDsHUF0XwbZH25sVDxvg=";
    private const string MinusTwoAsInt = "1gvlWuoxlS8Ll2LG/b66psQ==";
    private const string QuarterAsFloat = "0h8sFR2ugcT/mrE5OJ51DQw==";

    private readonly MemoryStore _store = new();
    private readonly MemoryLogger _log = new();
    private readonly EncryptedPreferences _preferences;

    public EncryptedPreferencesTests() => _preferences = new(_store, new(new()), _log);

    [Fact]
    public void Writes_and_reads_the_form_that_saved_games_have()
    {
        _preferences.SetText("coins", "Привет, world");
        Assert.Equal(GreetingAsText, _store.GetText(CoinsEntry));
        _preferences.SetInt("coins", -2);
        Assert.Equal(MinusTwoAsInt, _store.GetText(CoinsEntry));
        Assert.Equal(-2, _preferences.GetInt("coins"));
        _preferences.SetFloat("coins", 0.25f);
        Assert.Equal(QuarterAsFloat, _store.GetText(CoinsEntry));
        Assert.Equal(0.25f, _preferences.GetFloat("coins"));

        _store.SetText(CoinsEntry, GreetingAsText);
        Assert.Equal("Привет, world", _preferences.GetText("coins", "nothing"));
        // The entry now holds text, so asking for an int gives the caller's fallback.
        Assert.Equal(7, _preferences.GetInt("coins", 7));
    }

    /// <summary>
    /// The cases are a body that is no base64, valid base64 of only 16 bytes, and a kind mark with
    /// nothing after it.
    /// </summary>
    [Theory]
    [InlineData("2not base64!")]
    [InlineData("2aFNv2MxMwO9Z6ZLo7mxO+A==")]
    [InlineData("2")]
    public void A_damaged_value_counts_as_missing_and_is_not_lost(string damaged)
    {
        _store.SetText(CoinsEntry, damaged);

        Assert.Equal("nothing", _preferences.GetText("coins", "nothing"));
        _preferences.SetText("coins", "new");

        Assert.Equal(damaged, _store.GetText(CoinsEntry + ".unreadable"));
        // Reading and then overwriting the damaged entry logs one line between them, not two.
        Assert.Contains("'coins' is damaged", Assert.Single(_log.Lines).Message);

        _store.SetText(CoinsEntry, "2later damage");
        // Reading alone sets the damaged value aside. The second one gets a numbered name, so the
        // first copy survives.
        _preferences.GetText("coins");
        Assert.Equal(damaged, _store.GetText(CoinsEntry + ".unreadable"));
        Assert.Equal("2later damage", _store.GetText(CoinsEntry + ".unreadable2"));
    }

    [Fact]
    public void The_key_comes_from_the_settings_and_stays_out_of_messages()
    {
        var other = new EncryptedPreferences(_store, new(new() { KeyText = new('x', 32) }), _log);
        _preferences.SetText("coins", "ours");
        // Entry names depend on the key too, so the other instance finds nothing in the same
        // store.
        Assert.False(other.Has("coins"));

        var error = Assert.Throws<ArgumentException>(() => new PreferenceCipher(new() { KeyText = "too short" }));
        Assert.DoesNotContain("too short", error.Message);
    }
}
