namespace Arena.Content.Sounds;

/// <summary>Running feet: heel, then toe. The ground decides what rings.</summary>
public static class Footsteps
{
    public static Wave Concrete(SeededRandom dice) => Step(dice, dice.Between(.045, .062), (force, bright) => new Wave(.09)
        .Add(HitSounds.Weight(dice.Near(170), 95, .02, .055), .7)
        .Add(Noise.White(dice, .05).Band(dice.Near(1150 * bright), .7).Decay(.04).Full(), .7)
        .Add(Noise.Dust(dice, .08, Glide.Fall(2600, 200, .06)).Band(dice.Near(3900), .8).Full(), .22 * force));

    /// <summary>The same shoe on sheet metal: the plate answers with a short, uneven ring.</summary>
    public static Wave Metal(SeededRandom dice)
    {
        var plate = dice.Near(275, .05);
        return Step(dice, dice.Between(.05, .065), (force, bright) => new Wave(.3)
            .Add(HitSounds.Weight(dice.Near(150), 85, .02, .06), .45)
            .Add(Struck.Body(dice, Struck.Plate, plate * bright, .3, .55).Full(), .75)
            .Add(Struck.Body(dice, Struck.Plate, plate * 3.7 * bright, .12, .5).Full(), .2 * force)
            .Add(Noise.White(dice, .04).Band(dice.Near(1900), .8).Decay(.03).Full(), .45));
    }

    private static Wave Step(SeededRandom dice, double toe, Func<double, double, Wave> contact)
    {
        return contact(1, 1).Add(contact(.6, 1.25), dice.Between(.38, .5), toe).Drive(1.1);
    }
}
