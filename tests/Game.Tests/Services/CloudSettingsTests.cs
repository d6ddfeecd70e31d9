/*
 * Checks how settings classes turn their public fields into remote JSON and back, what reading
 * does with missing or unfit values, and how remote keys are derived. Sample, at the end, has one
 * field of each supported kind and one of an unsupported kind. GetSettings and ParseData both take
 * the logger, whose lines are counted as warnings or searched for secrets.
 */
using Arena.Game.Services.Links;
using Arena.Game.Services.Remote;

namespace Arena.Game.Tests.Services;

public class CloudSettingsTests
{
    private readonly MemoryLogger _log = new();

    [Fact]
    public void Every_known_kind_of_field_goes_out_and_comes_back()
    {
        // The name looks like a date on purpose: it has to come back as the same text, not
        // reformatted.
        var json = new Sample { Delay = 1.5f, Count = 2, Name = "2030-01-01T00:00:00Z", IsOn = true, Place = new(1, 2, 3), Levels = [4, 5] }
            .GetSettings(_log);
        var read = new Sample();
        read.ParseData(json, _log);

        Assert.Equal("""{"delay":1.5,"count":2,"name":"2030-01-01T00:00:00Z","isOn":true,"place":[1.0,2.0,3.0],"levels":[4,5]}""", json);
        Assert.Equal(json, read.GetSettings(_log));
    }

    /// <summary>
    /// A missing field is emptied without a warning. A fraction is cut toward zero, so -2.9 gives
    /// -2. Fields are handled in order: with "place": 1, count has already become 5 and isOn false
    /// when the error leaves place at 9. Broken JSON changes nothing.
    /// </summary>
    [Theory]
    [InlineData("{}", 0, false, 0, 0)]
    [InlineData("""{ "count": -2.9, "isOn": 0, "place": [7] }""", -2, true, 7, 0)]
    [InlineData("""{ "count": "many", "isOn": "FALSE" }""", 0, false, 0, 0)]
    [InlineData("""{ "count": 5, "place": 1 }""", 5, false, 9, 1)]
    [InlineData("""{ "count": """, 9, true, 9, 1)]
    public void What_is_missing_empties_a_field_and_an_error_stops_at_it(string json, int count, bool isOn, float x, int warnings)
    {
        // The starting values differ from the defaults, so an emptied field can be told from an
        // untouched one.
        var settings = new Sample { Count = 9, IsOn = true, Place = new(9) };
        settings.ParseData(json, _log);

        Assert.Equal((count, isOn, x, warnings), (settings.Count, settings.IsOn, settings.Place.X, _log.Lines.Count));
    }

    [Fact]
    public void The_token_of_the_service_settings_stays_out_of_the_log()
    {
        var json = new ServiceData { AffiliateToken = "secret" }.GetSettings(_log);

        Assert.Contains("\"enableGDPRScreen\":true", json);
        Assert.Contains("secret", json);
        // The JSON carries the token, so only the name of the type is logged.
        Assert.Equal("ServiceData", Assert.Single(_log.Lines).Message);
    }

    [Fact]
    public void The_first_member_of_a_type_gives_its_remote_key()
    {
        var keys = new FieldNameConverter(new { ServiceData = new ServiceData(), Spare = new ServiceData() });

        // The member name with a small first letter after "v3_" makes the key. A type without a
        // member gives "none", and a key that is not known gives object.
        Assert.Equal(("v3_serviceData", "none"), (keys.Name(typeof(ServiceData)), keys.Name(typeof(int))));
        Assert.Equal((typeof(ServiceData), typeof(object)), (keys.Type("v3_serviceData"), keys.Type("v3_Spare")));
    }

    private sealed class Sample : CloudSettings
    {
        public float Delay;
        public int Count;
        public string Name = "";
        public bool IsOn;
        public Vector3 Place;
        public List<int> Levels = [];
        /// <summary>
        /// No JSON form exists for this kind, so the field is missing from the expected text above.
        /// </summary>
        public TimeSpan Unknown = TimeSpan.FromDays(1);
    }
}
