/*
 * Holds one table that ties a reaction type to its data type and to a delegate that constructs it.
 * Data finds its reaction through GetReactionType, and the factory constructs one through Build.
 * Both type lists are derived from the same table, so a single new row registers a kind
 * everywhere.
 */
namespace Arena.Game.Combat.Reactions;

/// <summary>Which reaction plays which data. Each unit builds and visits its reactions in this order.</summary>
public static class UnitReactionsUtility
{
    /// <summary>
    /// Has to stand above the two lists, because static initializers run in textual order and
    /// ConvertAll throws on a null array. The compiler does not check that the types in a row
    /// belong together: a wrong data type fails only at the cast in Begin. Searches take the first
    /// match, so a second row for the same type would not be reached.
    /// </summary>
    private static readonly Kind[] Kinds =
    [
        new(typeof(HitReaction), typeof(HitReactionData), unit => new HitReaction(unit)),
        new(typeof(TweenedLandReaction), typeof(TweenedLandReactionData), unit => new TweenedLandReaction(unit)),
        new(typeof(TweenFallDownReaction), typeof(TweenFallDownReactionData), unit => new TweenFallDownReaction(unit)),
        new(typeof(PassiveSkillReaction), typeof(PassiveSkillReactionData), unit => new PassiveSkillReaction(unit)),
        new(typeof(LaunchUpReaction), typeof(LaunchUpReactionData), unit => new LaunchUpReaction(unit)),
        new(typeof(KnockdownReaction), typeof(KnockdownReactionData), unit => new KnockdownReaction(unit)),
        new(typeof(FallDownReaction), typeof(FallDownReactionData), unit => new FallDownReaction(unit)),
        new(typeof(CheckDeathReaction), typeof(CheckDeathReactionData), unit => new CheckDeathReaction(unit)),
        new(typeof(ActiveSkillReaction), typeof(ActiveSkillReactionData), unit => new ActiveSkillReaction(unit)),
        new(typeof(WebDisableReaction), typeof(WebDisableReactionData), unit => new WebDisableReaction(unit)),
        new(typeof(WaitForSecondsReaction), typeof(WaitForSecondsReactionData), unit => new WaitForSecondsReaction(unit)),
        new(typeof(StunnReaction), typeof(StunnReactionData), unit => new StunnReaction(unit)),
        new(typeof(StandUpReaction), typeof(StandUpReactionData), unit => new StandUpReaction(unit)),
        new(typeof(SetGravityReaction), typeof(SetGravityReactionData), unit => new SetGravityReaction(unit)),
        new(typeof(PoisonHitReaction), typeof(PoisonHitReactionData), unit => new PoisonHitReaction(unit)),
        new(typeof(HitAndStandUpReaction), typeof(HitAndStandUpReactionData), unit => new HitAndStandUpReaction(unit)),
        new(typeof(GroundHitReaction), typeof(GroundHitReactionData), unit => new GroundHitReaction(unit)),
        new(typeof(GravityLandReaction), typeof(GravityLandReactionData), unit => new GravityLandReaction(unit)),
        new(typeof(DropWeaponReaction), typeof(DropWeaponReactionData), unit => new DropWeaponReaction(unit)),
    ];

    /// <summary>
    /// Index i here and in ReactionDataTypes comes from the same row: 0 gives HitReaction and
    /// HitReactionData.
    /// </summary>
    public static IReadOnlyList<Type> ReactionTypes { get; } = Array.ConvertAll(Kinds, kind => kind.Reaction);

    /// <summary>In the order of <see cref="ReactionTypes"/>.</summary>
    public static IReadOnlyList<Type> ReactionDataTypes { get; } = Array.ConvertAll(Kinds, kind => kind.Data);

    /// <summary>A new object that shares lists and curves with its source. Records may not declare a member of this name.</summary>
    public static T Clone<T>(this T data) where T : UnitReactionData => (T)(data.ForCopiedHit() with { });

    /// <summary>By the exact type of the data: one that derives from another is played by a reaction of its own.</summary>
    public static Type GetReactionType(UnitReactionData data)
    {
        // StandUpReactionData, for example, passes twelve rows and matches the thirteenth, which
        // gives StandUpReaction. Data without a row ends in the exception below.
        foreach (var kind in Kinds)
            if (kind.Data == data.GetType())
                return kind.Reaction;
        throw new ArgumentException($"No reaction plays {data.GetType().Name}. Add one to the table in {nameof(UnitReactionsUtility)}.");
    }

    /// <summary>
    /// Makes a new object on each call; keeping one per unit is up to UnitReactionManager. For a
    /// type without a row Find returns null, which the manager turns into an exception.
    /// </summary>
    internal static IUnitReaction? Build(Type reaction, IUnit owner) => Array.Find(Kinds, kind => kind.Reaction == reaction)?.Build(owner);

    /// <summary>
    /// Build runs only when it is called with an owner, so setting up the table creates no
    /// reactions.
    /// </summary>
    private sealed record Kind(Type Reaction, Type Data, Func<IUnit, IUnitReaction> Build);
}
