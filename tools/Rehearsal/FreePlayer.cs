using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Services;

namespace Arena.Rehearsal;

/// <summary>
/// The saved game of somebody who pays nothing and watches no advertisement. He plays each new hero until his favourite has joined,
/// and after every level he buys the cheapest skills of the hero whom he plays.
/// </summary>
public sealed class FreePlayer(ArenaGame game, HeroDefinition favourite)
{
    private readonly ICampaignService _campaign = game.Container.Resolve<ICampaignService>();
    private readonly ICampaignProgressProvider _progress = game.Container.Resolve<ICampaignProgressProvider>();
    private readonly ICharacterService _heroes = game.Container.Resolve<ICharacterService>();
    private readonly ISkillService _skills = game.Container.Resolve<ISkillService>();
    private readonly List<int> _purchases = [];

    /// <summary>For each skill that he has bought, the level after which he did.</summary>
    public IReadOnlyList<int> Purchases => _purchases;

    /// <summary>Counts the levels before this one as won. A favourite who has not joined by then is hired, without any skill.</summary>
    public void AdvanceTo(int level)
    {
        for (var won = _progress.Get().CurrentLevel; won < level; won++)
        {
            game.SkipTo(won + 1);
            if (_progress.Get().LastMetaGameType == MetaGameType.Cases) _campaign.CollectLastCaseReward(0);
            var hero = _heroes.CanSelect(favourite.Id) ? favourite : HeroList.All.Last(other => _heroes.CanSelect(other.Id));
            while (hero.Skills.Where(skill => _skills.CanObtain(hero.Id, skill.Id)).MinBy(skill => skill.Price) is { } cheapest)
            {
                _skills.Obtain(hero.Id, cheapest.Id);
                _purchases.Add(won);
            }
        }

        game.SkipTo(level, favourite.Id);
    }
}
