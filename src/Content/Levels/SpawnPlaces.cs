using Arena.Game.Levels.Spawning;

namespace Arena.Content.Levels;

/// <summary>Where units appear. Every arena has all of these, so that any fight can take place anywhere.</summary>
public static class SpawnPlaces
{
    public static readonly SpawnPointId
        Hero = new("hero"),
        North = new("north"),
        East = new("east"),
        South = new("south"),
        West = new("west"),

        // The fifth way in.
        BackDoor = new("back door"),

        // In the middle, for those who have been waiting for the hero.
        Inside = new("inside");

    /// <summary>The first entrance of a side has the side's name.</summary>
    public static IEnumerable<(SpawnPointId Id, Entrance Entrance)> DoorsOf(ArenaScenery place)
    {
        var taken = new HashSet<Side>();
        foreach (var entrance in place.Entrances) yield return (taken.Add(entrance.Side) ? IdOf(entrance.Side) : BackDoor, entrance);
    }

    private static SpawnPointId IdOf(Side side) => side switch
    {
        Side.North => North,
        Side.East => East,
        Side.South => South,
        _ => West,
    };
}
