/*
 * Makes a footstep by calling one contact recipe twice and laying the second over the first.
 */
namespace Arena.Content.Sounds;

/// <summary>Running feet: heel, then toe.</summary>
public static class Footsteps
{
    public static Wave Concrete(SeededRandom dice) => Step(dice, dice.Between(.045, .062), (force, bright) => new Wave(.09)
        .Add(HitSounds.Weight(dice.Near(170, .15), 95, .02, .055), dice.Mix(.7, 5))
        .Add(Noise.White(dice, .05).Band(dice.Near(1150 * bright, .25), .7).Decay(.04).Full(), dice.Mix(.7))
        .Add(Noise.Dust(dice, .08, Glide.Fall(2600, 200, .06)).Band(dice.Near(3900, .25), .8).Full(), dice.Mix(.22 * force, 7)));

    private static Wave Step(SeededRandom dice, double toe, Func<double, double, Wave> contact)
    {
        // The toe comes 45 to 62 ms after the heel, brighter and at under half the gain; force
        // thins only its grit.
        return contact(1, 1).Add(contact(.6, 1.25), dice.Between(.38, .5), toe).Drive(1.1);
    }
}
