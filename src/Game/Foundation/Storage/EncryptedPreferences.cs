/*
 * Stores numbers and texts in a plain preference store under encrypted names. Each setter turns
 * its value into text, and Write encrypts that and puts a type tag in front; Read undoes this for
 * the getters. A value that can't be decrypted is moved to another entry, and the getter returns
 * its fallback.
 */
using Arena.Engine.Storage;

namespace Arena.Game.Foundation.Storage;

/// <summary>Names and values are both encrypted. Saved games depend on this form.</summary>
public sealed class EncryptedPreferences(IPreferenceStore store, PreferenceCipher cipher, ILogger logger) : IEncryptedPreferences
{
    private const string NamePrefix = "ENC-";
    private const string UnreadableSuffix = ".unreadable";
    /// <summary>
    /// The tag stays outside the encryption and is skipped unchecked on reading, so GetText on a
    /// stored int returns the Base64 text of its bytes.
    /// </summary>
    private const char FloatTag = '0', IntTag = '1', TextTag = '2';

    /// <summary>
    /// Encrypted names by plain key, so that each is encrypted only once.
    /// </summary>
    private readonly Dictionary<string, string> _names = [];

    public bool Has(string key) => store.Has(NameOf(key));

    public int GetInt(string key, int fallback = 0)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        return TryRead(key, bytes) ? BitConverter.ToInt32(bytes) : fallback;
    }

    public float GetFloat(string key, float fallback = 0)
    {
        Span<byte> bytes = stackalloc byte[sizeof(float)];
        return TryRead(key, bytes) ? BitConverter.ToSingle(bytes) : fallback;
    }

    public string GetText(string key, string fallback = "") => Read(key) ?? fallback;

    public void SetInt(string key, int value) => Write(key, IntTag, Convert.ToBase64String(BitConverter.GetBytes(value)));
    public void SetFloat(string key, float value) => Write(key, FloatTag, Convert.ToBase64String(BitConverter.GetBytes(value)));
    public void SetText(string key, string value) => Write(key, TextTag, value);
    public void Delete(string key) => store.Delete(NameOf(key));

    private void Write(string key, char tag, string payload) => store.SetText(NameOf(key), tag + cipher.Encrypt(payload));

    /// <summary>
    /// False unless the text decodes to exactly as many bytes as the number has: 4 for an int or a
    /// float.
    /// </summary>
    private bool TryRead(string key, Span<byte> number) =>
        Read(key) is { } text && Convert.TryFromBase64String(text, number, out var length) && length == number.Length;

    /// <summary>
    /// Null both for a missing entry and for a damaged one, which is also set aside.
    /// </summary>
    private string? Read(string key)
    {
        var stored = store.GetText(NameOf(key));
        if (stored.Length == 0) return null;
        var text = cipher.Decrypt(stored.AsSpan(1));
        if (text is null) SetAside(key, stored);
        return text;
    }

    // The next write would replace it, and it may be a whole saved game.
    private void SetAside(string key, string stored)
    {
        // The copy is written before the entry is deleted, so that the value is not lost in
        // between.
        store.SetText(KeptAside.KeyFor(NameOf(key) + UnreadableSuffix, stored, name => store.GetText(name)), stored);
        Delete(key);
        logger.Warning($"The stored value '{key}' is damaged. It is kept aside and counts as missing.");
    }

    /// <summary>
    /// Works as a lookup because the cipher gives the same result for the same key.
    /// </summary>
    private string NameOf(string key)
    {
        if (!_names.TryGetValue(key, out var name)) _names[key] = name = NamePrefix + cipher.Encrypt(key);
        return name;
    }
}
