using Arena.Content.Sounds;

namespace Arena.Content.Tests.Moves;

public class MoveSoundsTests
{
    [Fact]
    public void Every_sound_of_a_move_is_there_and_a_blow_is_heard_and_seen_before_it_lands()
    {
        var moves = new Casting().MovesOf(Roster.Heroes[0]);
        var known = new SoundLibrary();
        var sounds = MoveLibrary.Names.SelectMany(name => moves.Get(name).Events).Where(called => called.Receiver == "PlaySFX").ToList();
        Assert.True(sounds.Count > 20);
        Assert.All(sounds.Select(called => (string)called.Argument!).Distinct(), sound => Assert.NotEmpty(known[sound]));

        var kick = moves.Get("high kick").Events;
        Assert.Equal(["air.leg", Bone.RightToe, "check4Hit"], kick.Select(called => called.Argument));
        Assert.Equal(0.15f, kick[2].Time - kick[0].Time, 1e-3f);
    }
}
