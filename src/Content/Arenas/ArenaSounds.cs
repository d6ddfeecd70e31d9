using Arena.Content.Music;
using Arena.Engine.Audio;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Arenas;

/// <summary>What is heard of an arena itself: a quiet loop, now and then something from far away, and how busy the band is.</summary>
internal static class ArenaSounds
{
    public static void AddTo(SceneObject arena, ArenaScenery place, SoundLibrary library)
    {
        arena.Add(new BandLeader(library));
        var (loop, distant) = SoundsOf(place);
        AddSource(arena, "ambience").Add(new SoundsRandomContainer { RandomClips = library[loop] });
        AddSource(arena, "distant sounds").Add(new SoundsRandomContainer
        {
            RandomClips = [.. distant.SelectMany(key => library[key])],
            IsLooping = true,
            RandomTime = 16,
            MaxRandomTime = 10,
            PreDelay = 5,
            MinVolume = 0.7f,
        });
    }

    private static (string Loop, string[] Distant) SoundsOf(ArenaScenery place)
    {
        var isNight = place.Light.Sky.Stars > 0;
        var streets = isNight ? Sfx.PlaceNight : Sfx.PlaceCity;
        return place switch
        {
            Rooftop => (streets, [Sfx.FarHorn, Sfx.FarSiren]),
            Harbour => (Sfx.PlaceHarbour, isNight ? [Sfx.FarShip] : [Sfx.FarGull, Sfx.FarShip]),
            Subway => (Sfx.PlaceSubway, [Sfx.FarTrain]),
            Site => (streets, isNight ? [Sfx.FarHorn] : [Sfx.FarHammer, Sfx.FarHorn]),
            _ => (streets, [Sfx.FarHorn]),
        };
    }

    private static SceneObject AddSource(SceneObject arena, string name)
    {
        var owner = new SceneObject(arena, name);
        owner.Add(new SoundsSwitchFollower(owner.Add<AudioSource>()));
        return owner;
    }
}
