using Arena.Engine.Audio;
using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Arenas;

/// <summary>What is heard of an arena itself: a quiet loop, now and then something from far away, and how busy the band is.</summary>
internal static class ArenaSounds
{
    private static readonly Dictionary<Type, (string Loop, string[] Distant)> ByPlace = new()
    {
        [typeof(Rooftop)] = (Sfx.PlaceCity, [Sfx.FarHorn, Sfx.FarSiren]),
        [typeof(Market)] = (Sfx.PlaceNight, [Sfx.FarHorn]),
        [typeof(Harbour)] = (Sfx.PlaceHarbour, [Sfx.FarGull, Sfx.FarShip]),
        [typeof(Subway)] = (Sfx.PlaceSubway, [Sfx.FarTrain]),
        [typeof(Site)] = (Sfx.PlaceCity, [Sfx.FarHammer, Sfx.FarHorn]),
    };

    public static void AddTo(SceneObject arena, ArenaScenery place, SoundLibrary library)
    {
        arena.Add(new BandLeader(library));
        var (loop, distant) = ByPlace[place.GetType()];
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

    private static SceneObject AddSource(SceneObject arena, string name)
    {
        var owner = new SceneObject(arena, name);
        owner.Add(new SoundsSwitchFollower(owner.Add<AudioSource>()));
        return owner;
    }
}
