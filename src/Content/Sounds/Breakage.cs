/*
 * Builds a breaking prop from a burst at time zero and a loop of struck pieces. In both loops the
 * running time drives everything: it places the piece, lowers its gain and widens the gap to the
 * next, so the debris starts dense and thins out.
 */
namespace Arena.Content.Sounds;

/// <summary>Props that go to pieces: one break, then the pieces, each of them a struck body of its own.</summary>
public static class Breakage
{
    public static Wave Bottle(SeededRandom dice)
    {
        var bottle = new Wave(.9)
            .Add(Struck.Body(dice, Struck.Glass, dice.Near(1250), .12, .4).Full(), .7)
            .Add(Noise.White(dice, .12).High(2400).Decay(.09, .0003).Full(), .9)
            .Add(HitSounds.Weight(dice.Near(330), 190, .02, .05), .4);
        double at = .008;
        for (var i = 0; i < 26; i++)
        {
            // A larger value means a smaller shard: 0 gives 2100 Hz with the longest ring, 1 gives
            // 6400 Hz and a ring of only .05 s.
            var size = dice.Between(0, 1);
            var shard = Struck.Body(dice, Struck.Glass, 2100 + 4300 * size, .05 + .16 * (1 - size) * dice.Between(.4, 1), .5);
            bottle.Add(shard.Full(), dice.Between(.1, .42) * Math.Exp(-2.4 * at), at);
            // The gap grows with the time already passed: at .5 s it is .014 to .096 s, against
            // barely more than .004 to .016 s at the start.
            at += dice.Between(.004, .016) + at * dice.Between(.02, .16);
        }

        return bottle.Drive(1.15);
    }

    public static Wave Crate(SeededRandom dice)
    {
        var crate = new Wave(.8)
            .Add(HitSounds.Weight(dice.Near(170), 75, .05, .16), .5)
            .Add(Noise.White(dice, .1).Low(2600).Decay(.08, .0003).Full(), .7);
        double at = 0;
        for (var i = 0; i < 15; i++)
        {
            var size = dice.Between(0, 1);
            var board = new Wave(.1)
                .Add(Struck.Body(dice, Struck.Wood, 210 + 620 * size, .11 - .05 * size, .45).Full(), .8)
                .Add(Noise.White(dice, .03).Band(1300 + 1500 * size, .8).Decay(.025, .0003).Full(), .7);
            // Boards fade faster than glass shards, 3.4 against 2.4 in the exponent; the first one
            // falls together with the break itself.
            crate.Add(board, dice.Between(.45, .85) * Math.Exp(-3.4 * at), at);
            at += dice.Between(.006, .03) + at * dice.Between(.03, .2);
        }

        var splinters = Noise.Dust(dice, .6, Glide.Fall(1800, 100, .4)).Band(3100, .8).Decay(.65);
        return crate.Add(splinters.Full(), .2, .01).Drive(1.5).Street(.04);
    }
}
