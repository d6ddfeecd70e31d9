using Arena.Game.Combat.Reactions;
using Arena.Game.Foundation.Input;
using Arena.Game.Skills.Heroes.Evade;

namespace Arena.Content.Skills;

/// <summary>What heroes do by themselves when they are hit, if a passive skill lets them.</summary>
internal static class CounterReactionSkills
{
    public static UnitCounterReactionConfig StrikeBack(DamageObject blow) => new(CounterRules.StrikeBack, Strike(blow));

    public static UnitCounterReactionConfig Slip() => new(CounterRules.Evade, SmallEvade());

    public static UnitCounterReactionConfig SlipAndStrike(DamageObject blow) => new(CounterRules.Evade, SmallEvade(), Strike(blow));

    private static ActiveSkillReactionData Strike(DamageObject blow) => new(Combos.OfHero("answer", blow));

    /// <summary>No further than a blow reaches back.</summary>
    private static ActiveSkillReactionData SmallEvade()
    {
        var evade = Evades.OfHero(4);
        evade.Key = "slip";
        evade.UseButtonTrigger = ButtonState.None;
        evade.EvadeType = EvadeSkillModel.EvasionType.Random;
        evade.RandomDirections = [EvadeDirection.Back, EvadeDirection.Left, EvadeDirection.Right];
        return new(evade);
    }
}
