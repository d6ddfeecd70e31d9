namespace Arena.Content.Sounds;

/// <summary>
/// The air of the arenas, to be played round and round, far below the music. Each loop lies around the listener.
/// </summary>
public static class Ambiences
{
    private const double Length = 14;
    private const double Overlap = 2;

    /// <summary>Traffic some streets away: a rumble that never stands still, cars that pass, wind over the roof.</summary>
    public static Wave City(SeededRandom dice)
    {
        var city = Bed(dice, 240, .6).Add(Bed(dice, 900, .5), .35).Add(Wind(dice, 700), .3);
        for (var at = .5; at < Length - 3; at += dice.Between(1.6, 3.4))
            city.Add(Car(dice), dice.Between(.1, .3), at);

        return city.Loop(Overlap);
    }

    /// <summary>Water that climbs the quay wall and runs off again.</summary>
    public static Wave Harbour(SeededRandom dice)
    {
        var harbour = Bed(dice, 180, .4).Gain(.6).Add(Wind(dice, 500), .3);
        for (var at = 0.0; at < Length - 4; at += dice.Between(2.2, 3.2))
            harbour.Add(Breaker(dice), dice.Between(.35, .7), at);

        return harbour.Loop(Overlap);
    }

    /// <summary>Fans, rails that creep, and a hum that comes out of the walls.</summary>
    public static Wave Subway(SeededRandom dice)
    {
        var fan = Noise.Pink(dice, Length).Band(310, 1.2).Shape(Sway(dice, .25, 6.5)).Full();
        var hum = Oscillator.Sine(Length, 50).Add(Oscillator.Sine(Length, 100), .5).Add(Oscillator.Sine(Length, 150), .15);
        return Bed(dice, 130, .5).Add(fan, .4).Add(hum, .12).Loop(Overlap);
    }

    /// <summary>A warm night: crickets that take turns, over a quiet town.</summary>
    public static Wave Night(SeededRandom dice)
    {
        var night = Bed(dice, 260, .4).Gain(.7).Add(Wind(dice, 600), .25);
        for (var i = 0; i < 4; i++)
        {
            var pitch = dice.Between(3900, 4700);
            for (var at = dice.Between(0, 1); at < Length - 1; at += dice.Near(1.15, .12))
                night.Add(Cricket(pitch), .02 + .015 * i, at);
        }

        return night.Loop(Overlap);
    }

    private static Wave Bed(SeededRandom dice, double below, double restless) =>
        Noise.Pink(dice, Length).Low(below).Low(below * 1.5).Shape(Sway(dice, restless * .5, .13)).Full();

    private static Wave Wind(SeededRandom dice, double around)
    {
        var gusts = Sway(dice, .35, .21);
        return Noise.Pink(dice, Length).Band(Glide.Of(t => around * gusts.At(t)), 1.6).Shape(gusts).Full();
    }

    /// <summary>Around 1, in three slow waves that never meet.</summary>
    private static Glide Sway(SeededRandom dice, double depth, double perSecond)
    {
        var phase = dice.Between(0, 6);
        return Glide.Of(t => 1 + depth / 3 * (
            Math.Sin(2 * Math.PI * perSecond * t + phase) +
            Math.Sin(2 * Math.PI * perSecond * 1.73 * t + phase * 2) +
            Math.Sin(2 * Math.PI * perSecond * 3.1 * t)));
    }

    private static Wave Car(SeededRandom dice)
    {
        var length = dice.Between(2, 3);
        var tyres = Glide.Sweep((0, 350), (length * .5, dice.Near(800, .2)), (length, 300));
        return Noise.Pink(dice, length).Band(tyres, .9).Shape(Glide.Through((0, 0), (length * .5, 1), (length, 0))).Full();
    }

    private static Wave Breaker(SeededRandom dice)
    {
        var length = dice.Between(2.8, 3.6);
        var foam = Noise.White(dice, length).Band(Glide.Sweep((0, 350), (length * .35, dice.Near(1500, .2)), (length, 700)), .7);
        return foam.Shape(Glide.Through((0, 0), (length * .35, 1), (length * .55, .4), (length, 0))).Full();
    }

    private static Wave Cricket(double pitch)
    {
        Wave chirps = new(.2);
        for (var i = 0; i < 3; i++)
            chirps.Add(Oscillator.Sine(.03, pitch).Shape(Glide.Through((0, 0), (.012, 1), (.03, 0))), 1, i * .045);

        return chirps;
    }
}
