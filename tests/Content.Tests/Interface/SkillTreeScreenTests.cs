using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Configuration.Assets;
using Arena.Common.Metagame.Services;
using Arena.Content.Interface.Windows;
using Arena.Game.UI.Mediators;

namespace Arena.Content.Tests.Interface;

/// <summary>The skill trees as their screen draws them, also while the configuration hides some of their skills.</summary>
public class SkillTreeScreenTests
{
    /// <summary>Their frames reach beyond them.</summary>
    private const float LeastDistance = SkillNode.Size * 1.2f;

    private readonly WindowStage _stage;
    private readonly ISkillService _skills;
    private readonly SkillTreeLayout _layout;

    public SkillTreeScreenTests()
    {
        _stage = new(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), new(typeof(SkillTreeScreenTests).Assembly), level: 1);
        _skills = _stage.Resolve<ISkillService>();
        _stage.Open<SkillsScreenViewModel>();
        _layout = _stage.View<SkillTreeView>().Layout;
    }

    public static TheoryData<string> Heroes => [.. HeroList.All.Select(hero => $"{hero.Id}")];

    [Theory]
    [MemberData(nameof(Heroes))]
    public void Whatever_is_hidden_the_others_stand_apart_and_hang_together_and_can_be_learnt(string name)
    {
        var hero = new CharacterId(name);
        var skills = _stage.Resolve<IGameConfigProvider>().Get().SkillSet.Where(skill => skill.CharacterId == hero).ToList();
        var columns = _skills.GetSkillTiers(hero)
            .ConvertAll(tier => tier.ConvertAll(slot => skills.Single(skill => skill.Id == slot.Skill.Id)));
        var first = Assert.Single(columns[0]);

        // Each one, each pair, each column, and the first skill with all but one of those behind it.
        CheckWithout([]);
        for (var i = 0; i < skills.Count; i++)
            for (var j = i; j < skills.Count; j++)
                CheckWithout([skills[i], skills[j]]);
        foreach (var column in columns) CheckWithout(column);
        foreach (var left in columns[1]) CheckWithout([first, .. columns[1].Where(skill => skill != left)]);

        foreach (var (index, skill) in skills.Index()) skill.IsHidden = index % 3 == 1;
        LearnAll(hero);
        Assert.All(skills, skill => Assert.True(skill.IsHidden || _skills.IsObtained(hero, skill.Id)));

        void CheckWithout(List<SkillConfig> hidden)
        {
            hidden.ForEach(skill => skill.IsHidden = true);
            var places = Arrange(hero, out var lines);
            hidden.ForEach(skill => skill.IsHidden = false);

            Assert.Equal(skills.Except(hidden).Select(skill => $"{skill.Id}").Order(), places.Keys.Order());
            var isWhole = lines.TrueForAll(line => line.From.X < line.To.X) && places.Values.All(place =>
                places.Values.Count(other => AreOver(place, other)) == 1
                && !lines.Exists(line => RunsBeneath(line.From, line.To, place))
                && (hidden.Contains(first) || place == places[$"{first.Id}"] || lines.Exists(line => line.To == place)));
            Assert.True(isWhole, $"Without {string.Join(", ", hidden.Select(skill => skill.Id))}");
        }
    }

    private static bool AreOver(Vector2 one, Vector2 other) =>
        Math.Abs(one.X - other.X) < LeastDistance && Math.Abs(one.Y - other.Y) < LeastDistance;

    private static bool RunsBeneath(Vector2 from, Vector2 to, Vector2 place) =>
        from.X < place.X && place.X < to.X
        && Math.Abs(float.Lerp(from.Y, to.Y, (place.X - from.X) / (to.X - from.X)) - place.Y) < SkillNode.Size / 2;

    private Dictionary<string, Vector2> Arrange(CharacterId hero, out List<(Vector2 From, Vector2 To)> lines)
    {
        var tree = _skills.GetSkillTiers(hero).ConvertAll(tier => tier.ConvertAll(slot => ToNode(hero, slot.Skill.Id)));
        var places = _layout.Arrange(tree).ToDictionary(place => place.Skill.SkillId.Value);
        lines = [.. places.Values.SelectMany(place => place.Skill.ChildrenSkills.SelectMany(child => Line(place, places[child])))];
        return places.ToDictionary(place => place.Key, place => place.Value.Position);
    }

    private static IEnumerable<(Vector2 From, Vector2 To)> Line(SkillPlace parent, SkillPlace child)
    {
        for (var place = child; place != parent; place = place.ComingFrom(parent))
            yield return (place.ComingFrom(parent).Position, place.Position);
    }

    private SkillViewModel ToNode(CharacterId hero, SkillId skill)
    {
        var node = new SkillViewModel { ChildrenSkills = [.. _skills.GetChildSkills(hero, skill).Select(child => $"{child.Skill.Id}")] };
        node.SkillId.Value = $"{skill}";
        return node;
    }

    private void LearnAll(CharacterId hero)
    {
        _stage.Resolve<IInventoryService>().AddCash(new(100_000_000));
        _stage.Resolve<ICheatService>().ApplyContent(new CharacterContent(hero, level: 1));
        while (_skills.GetAvailableSkills(hero) is [var next, ..]) _skills.Obtain(hero, next.Id);
    }
}
