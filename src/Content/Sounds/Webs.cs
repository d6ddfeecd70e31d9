namespace Arena.Content.Sounds;

/// <summary>Sticky lines: shot from a nozzle, slapping on, stretched until they creak.</summary>
public static class Webs
{
    /// <summary>A pop of compressed air, a jet that opens up, and the line that whips out after it.</summary>
    public static Wave Shot(SeededRandom dice)
    {
        var jet = Glide.Sweep((0, dice.Near(1500)), (.05, dice.Near(5200)), (.24, 2300));
        var whip = Glide.Of(t => .55 + .45 * Math.Sin(2 * Math.PI * (74 * t - 90 * t * t)));
        var line = Noise.White(dice, .26).Band(Glide.Sweep((0, 700), (.1, dice.Near(1500)), (.26, 900)), 2.5).Shape(whip);
        return new Wave(.3)
            .Add(HitSounds.Weight(dice.Near(640), 190, .018, .05), .55)
            .Add(Noise.White(dice, .24).Band(jet, 1.3).Shape(Glide.Through((0, .5), (.012, 1), (.07, .45), (.24, 0))).Full(), .9)
            .Add(line.Shape(Glide.Through((0, 0), (.05, 1), (.26, 0))).Full(), .5, .02)
            .Drive(1.3);
    }

    /// <summary>Something wet and heavy hits, then small bubbles pop in the glue.</summary>
    public static Wave Impact(SeededRandom dice)
    {
        var splat = new Wave(.3)
            .Add(HitSounds.Weight(dice.Near(210), 75, .04, .12), .7)
            .Add(Noise.White(dice, .16).Low(Glide.Fall(dice.Near(4200), 420, .07), 2).Decay(.17).Full(), .9);
        for (var i = 0; i < 7; i++)
        {
            var low = dice.Between(330, 900);
            var bubble = Oscillator.Sine(.03, Glide.Sweep((0, low), (.026, low * 2.1))).Decay(.035, .003);
            splat.Add(bubble, dice.Between(.12, .34), .02 + i * dice.Between(.014, .026));
        }

        return splat.Drive(1.3);
    }

    /// <summary>Rubber that sticks and slips, ever faster while it is pulled.</summary>
    public static Wave Stretch(SeededRandom dice)
    {
        var top = dice.Near(150, .12);
        var slips = new Wave(.75);
        double at = 0;
        while (at < .7)
        {
            slips.Data[(int)(at * Wave.Rate)] = (float)dice.Between(.55, 1);
            at += dice.Near(1 / (48 + (top - 48) * Math.Pow(at / .7, 1.4)), .09);
        }

        var creak = new Wave(.75)
            .Add(slips.Copy().Band(Glide.Sweep((0, 430), (.7, 820)), 9).Full(), .9)
            .Add(slips.Copy().Band(Glide.Sweep((0, 1120), (.7, 1750)), 10).Full(), .6)
            .Add(slips.Copy().Band(2900, 5).Full(), .25);
        return creak.Shape(Glide.Through((0, 0), (.05, .7), (.45, .8), (.66, 1), (.75, 0))).Drive(1.5);
    }
}
