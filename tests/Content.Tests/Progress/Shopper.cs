using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.Services;
using Arena.Content.Levels;
using Arena.Game.Tests.Progress;

namespace Arena.Content.Tests.Progress;

/// <summary>Wins one level after the other and spends all he gets on skills.</summary>
internal sealed class Shopper(bool buysCheapFirst, bool takesEveryBonus)
{
    // The roulette's usual outcome for somebody who waits for it.
    private const int RouletteMultiplier = 3;

    private readonly TestMeta _meta = TestMeta.Open(config: ProgressConfig.Create());

    public int Skills => Heroes.Sum(hero => hero.Skills.Count);
    public int AllSkills => _meta.Config.SkillSet.Count;
    public IReadOnlyList<Character> Heroes => _meta.Get<ICharacterProvider>().GetObtained();
    public int Cash => _meta.Get<IInventoryService>().GetCash().Amount;
    public int PriceOfAllOnOffer => OnOffer.Sum(PriceOf);

    private IEnumerable<Skill> OnOffer => Heroes.SelectMany(hero => _meta.Get<ISkillService>().GetUnlockedSkills(hero.Id))
        .Where(skill => !skill.IsObtained);

    public void WinLevel()
    {
        var campaign = _meta.Get<ICampaignService>();
        _meta.IsBoss = LevelOrder.HasBoss(_meta.Get<ICampaignProgressProvider>().Get().CurrentLevel);
        campaign.CompleteLevel();
        if (_meta.Get<ICharacterService>().CanUnlockNext()) _meta.Get<ICharacterService>().UnlockNext();

        var progress = _meta.Get<ICampaignProgressProvider>().Get();
        if (progress.LastMetaGameType == MetaGameType.Cases)
            for (var i = 0; i < (takesEveryBonus ? progress.LastCaseReward.Count : 1); i++)
                campaign.CollectLastCaseReward(i);
        else if (takesEveryBonus)
            campaign.MultiplyLastRegularCashReward(RouletteMultiplier);
    }

    /// <summary>False when there was nothing that he could pay.</summary>
    public bool Shop()
    {
        var hasBought = false;
        while (ChooseSkill() is { } choice)
        {
            _meta.Get<ISkillService>().Obtain(choice.Hero, choice.Skill);
            hasBought = true;
        }

        return hasBought;
    }

    public override string ToString() =>
        $"the player has {Cash}, and on offer are {string.Join(", ", OnOffer.Select(skill => $"{skill.Id} for {PriceOf(skill)}"))}";

    private (CharacterId Hero, SkillId Skill)? ChooseSkill()
    {
        var affordable = Heroes.SelectMany(hero => _meta.Get<ISkillService>().GetAvailableSkills(hero.Id).Select(skill => (hero, skill)))
            .OrderBy(choice => buysCheapFirst ? PriceOf(choice.skill) : -PriceOf(choice.skill))
            .ToList();
        return affordable.Count == 0 ? null : (affordable[0].hero.Id, affordable[0].skill.Id);
    }

    private static int PriceOf(Skill skill) => ((ResourcePrice)skill.LevelUpPrice).FindResource<Cash>()!.Amount;
}
