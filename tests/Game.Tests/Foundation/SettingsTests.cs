/*
 * Tests lookups that share no state: settings by type and name, the entries a ConfigData serves,
 * sprites by id, and the ResourceId that stands for a resource. Settings are read through a
 * ConfigProviderService laid over a SaveLoadConfigService, so what is saved into the registry
 * shows up in the provider. The sprite and resource tests also pin message texts and log output,
 * so a change of wording or logging fails here.
 */
using System.Runtime.CompilerServices;
using Arena.Common.Metagame.Configuration;
using Arena.Game.App;

namespace Arena.Game.Tests.Foundation;

public class SettingsTests
{
    [Fact]
    public void Settings_are_found_by_their_exact_type_and_the_first_one_counts()
    {
        var (first, second) = (new GameLoadSettings(), new GameLoadSettings());
        // The null under "gap" stands before both matches, so the search has to pass over entries
        // without a value.
        var registry = new SaveLoadConfigService([new("gap", null), new("a", first), new("b", second)]);
        var settings = new ConfigProviderService(registry);

        Assert.Same(first, settings.Get<GameLoadSettings>());
        Assert.Same(second, settings.Get<GameLoadSettings>("b"));
        // GameLoadSettings is an object too, yet nothing is found: a base type is no match.
        Assert.Null(registry.Load<object>());

        // Once "a" is saved anew, "b" is the first match, so the saved entry no longer stands
        // ahead of it.
        registry.Save(new GameLoadSettings(), "a");
        Assert.Same(second, settings.Get<GameLoadSettings>());
    }

    [Fact]
    public void A_missing_setting_is_null()
    {
        var settings = new ConfigProviderService(new SaveLoadConfigService([]));
        Assert.Null(settings.Get<GameLoadSettings>());
        Assert.Null(settings.Get<GameLoadSettings>("a"));
    }

    [Fact]
    public void Every_property_of_the_settings_is_served_in_their_order()
    {
        // No constructor or initializer runs, so what is not set below stays null and must still
        // be listed by name.
        var data = (ConfigData)RuntimeHelpers.GetUninitializedObject(typeof(ConfigData));
        data.LoadSettings = new();

        var entries = data.Entries.ToList();

        Assert.Equal(new("loadSettings", data.LoadSettings), entries[0]);
        Assert.Equal("impactEffectsSettings", entries[^1].Name);
        Assert.Contains(entries, entry => entry.Name == "serviceData");
        Assert.Contains(entries, entry => entry.Name == "GameConfig");
    }

    [Fact]
    public void Pictures_are_found_by_id_and_missing_ones_are_named()
    {
        var assets = new AssetDatabase { SpriteAssetSet = [new(new("Cash"), new("coin")), new(new("DNA"), new("helix"))] };

        // The order of the ids asked for decides, and "none" is passed over because it has no
        // sprite.
        Assert.Equal("helix", assets.GetFirstSpriteAsset(new SpriteAssetId("none"), new SpriteAssetId("DNA")).Sprite.Name);
        Assert.Equal("Can't find SpriteAsset with id gem", Error(() => assets.GetSpriteAsset(new("gem"))));
        Assert.Equal("Can't find SpriteAsset with id from [a,b]",
            Error(() => assets.GetFirstSpriteAsset(new SpriteAssetId("a"), new SpriteAssetId("b"))));
        Assert.Throws<ArgumentException>(() => assets.GetSpriteAsset(new("")));

        static string Error(Func<object> call) => Assert.Throws<ConfigurationException>(call).Message;
    }

    [Fact]
    public void Every_resource_has_an_id_that_stands_for_it()
    {
        var log = new MemoryLogger();
        (IResource Resource, ResourceId Id)[] cases =
        [
            (new Cash(1), GameResourcesList.softCoins),
            (new HeroToken(1), GameResourcesList.HeroToken),
            (new ChestSet(new("any"), 1), GameResourcesList.SilverCase),
            (new CharacterShards(new("Titan"), 1), GameResourcesList.TitanShard),
            (new CharacterShards(new("Ranger"), 1), GameResourcesList.softCoins),
        ];
        foreach (var (resource, id) in cases) Assert.Equal(id, resource.ToResourceId(log));
        // Ranger shards turn into softCoins silently, whereas the AdToken below gets the same id
        // as a fallback with one error, so the log alone tells the two apart.
        Assert.Empty(log.Lines);

        Assert.Equal(GameResourcesList.softCoins, new AdToken(1).ToResourceId(log));
        Assert.Single(log.Errors);
    }
}
