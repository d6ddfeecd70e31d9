/*
 * Makes damaged versions of a preference file, each kind being a name with a function that takes
 * the bytes and a Random. The byte kinds work blindly on the raw file, while the entry kinds parse
 * it, change one thing and print it again with its old checksum entry, if it has one. ChangeValue
 * goes deepest: it loads the entries into a MemoryStore so that SampleSave.Edit can open the state
 * inside. DamageBench shares the helpers that parse, print and load entries.
 */
using System.Text;
using Arena.Engine.Storage;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Arena.Bench.Saving;

/// <summary>The ways in which a preference file gets damaged.</summary>
internal sealed record SaveDamage(string Name, Func<byte[], Random, byte[]> Apply)
{
    public const string ChecksumKey = "";

    private static readonly string[] WrongValues =
    [
        "null", "0", "-1", "2147483647", "1e99", "true", "''", "'Nobody'", "'Comet'", "[]", "[null]", "{}", "'-01:00:00'",
        "'9999999.00:00:00'", "'9999-12-31T23:59:59Z'",
    ];

    public static readonly SaveDamage[] OfBytes = [new("a flipped bit", FlipBit), new("a cut", Cut), new("random bytes", Scribble)];

    /// <summary>These leave valid JSON, so only a checksum can tell.</summary>
    public static readonly SaveDamage[] OfEntries = [new("a damaged inner entry", DamageEntry), new("a wrong value", ChangeValue)];

    /// <summary>
    /// Text that looks like a date has to stay text: as a date token it would fail the String test
    /// in ToStore and be cast to a number.
    /// </summary>
    public static JObject Parse(byte[] file) =>
        JsonConvert.DeserializeObject<JObject>(
            Encoding.UTF8.GetString(file), new JsonSerializerSettings { DateParseHandling = DateParseHandling.None })!;

    public static byte[] Print(JObject file) => Encoding.UTF8.GetBytes(file.ToString());

    public static MemoryStore ToStore(JObject file)
    {
        var store = new MemoryStore();
        foreach (var entry in EntriesOf(file))
        {
            if (entry.Value.Type == JTokenType.String) store.SetText(entry.Name, (string)entry.Value!);
            else store.SetInt(entry.Name, (int)entry.Value);
        }

        return store;
    }

    /// <summary>
    /// Copied to a list, so callers may change entries while going through it.
    /// </summary>
    public static List<JProperty> EntriesOf(JObject file) => [.. file.Properties().Where(entry => entry.Name != ChecksumKey)];

    private static byte[] FlipBit(byte[] file, Random random)
    {
        // Changes the caller's array. With bit 3, for example, 0x41 becomes 0x49.
        file[random.Next(file.Length)] ^= (byte)(1 << random.Next(8));
        return file;
    }

    private static byte[] Cut(byte[] file, Random random) => file[..random.Next(file.Length)];

    private static byte[] Scribble(byte[] file, Random random)
    {
        var start = random.Next(file.Length);
        // From 1 to 64 bytes, but not past the end: from position 90 of 100, at most 10.
        random.NextBytes(file.AsSpan(start, Math.Min(random.Next(1, 65), file.Length - start)));
        return file;
    }

    /// <summary>One letter of a name or a value.</summary>
    private static byte[] DamageEntry(byte[] bytes, Random random)
    {
        var file = Parse(bytes);
        var texts = EntriesOf(file).FindAll(entry => entry.Value.Type == JTokenType.String);
        var entry = texts[random.Next(texts.Count)];
        if (random.Next(4) == 0) entry.Replace(new JProperty(Misspell(entry.Name), entry.Value));
        else entry.Value = Misspell((string)entry.Value!);
        return Print(file);

        string Misspell(string text)
        {
            var letters = text.ToCharArray();
            letters[random.Next(letters.Length)] = (char)('a' + random.Next(26));
            return new(letters);
        }
    }

    private static byte[] ChangeValue(byte[] bytes, Random random)
    {
        var file = Parse(bytes);
        var store = ToStore(file);
        SampleSave.Edit(store, state =>
        {
            // Objects and arrays count as values too, so one change can take out a whole branch.
            var values = state.Descendants().Where(token => token is not JProperty).ToList();
            var value = values[random.Next(values.Count)];
            var choice = random.Next(WrongValues.Length + 1);
            // The one number beyond the list stands for removal. A property can't lose its value
            // alone, so the whole property goes; an array item goes by itself.
            if (choice < WrongValues.Length) value.Replace(JToken.Parse(WrongValues[choice]));
            else (value.Parent as JProperty ?? value).Remove();
        });
        // Edit changed the store, not the parsed file, so the texts are carried over.
        foreach (var entry in EntriesOf(file).Where(entry => entry.Value.Type == JTokenType.String))
            entry.Value = store.GetText(entry.Name);
        return Print(file);
    }
}
