using Arena.Game.Skills.Graphs;

namespace Arena.Content.Skills.Graphs;

public static class GraphList
{
    /// <summary>The graph of every skill that a hero or an enemy has as one.</summary>
    public static IEnumerable<SkillContext> All()
    {
        var ofHeroes = HeroList.All.SelectMany(hero => hero.Abilities()).Concat(HeroList.Skills.SelectMany(skill => skill.Abilities()));
        var ofStages = EnemyList.All.SelectMany(enemy => enemy.Stages()).SelectMany(stage => stage.SkillsOnStage);
        ActiveSkillModel[] models =
        [
            .. ofHeroes.OfType<ActiveAbility>().Select(ability => ability.Model),
            .. EnemyList.All.SelectMany(enemy => enemy.Skills()),
            .. ofStages.Select(skill => skill.SkillModel),
        ];
        return models.Select(model => model.Context).OfType<SkillContext>();
    }
}
