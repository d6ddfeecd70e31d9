using Arena.Game.Foundation.Pools;

namespace Arena.Game.Tests.Skills;

/// <summary>A hero with ropes and an enemy five metres ahead. Every clip takes half a second and calls out what a test says.</summary>
internal sealed class WebStage
{
    /// <summary>Frames after which a clip has surely ended.</summary>
    public const int OneClip = 31;

    public WebStage()
    {
        Webs = Stage.Bind(new FakeWebs());
        Sounds = Stage.Bind(new FakeSounds());
        Stage.Bind(new PoolsManager(Stage.Arena.World, new(), new()));
        Hero = Add(UnitType.Player, default);
        Enemy = AddEnemy(new(0, 0, 5));
    }

    public SkillStage Stage { get; } = new();
    public FakeWebs Webs { get; }
    public FakeSounds Sounds { get; }
    public FakeUnit Hero { get; }
    public FakeUnit Enemy { get; }

    /// <summary>The amounts of all hits that the hero has sent.</summary>
    public IEnumerable<float> Hits => Hero.FakeCombat.Sent.Select(hit => hit.Damage.Data.Damage);

    public static DamageObject Damage(float amount) => new() { Data = { Damage = amount } };

    public FakeUnit AddEnemy(Vector3 position)
    {
        var enemy = Add(UnitType.Enemy, position);
        Hero.FakeCombat.Enemies.Add(enemy);
        return enemy;
    }

    /// <summary>Without a search of its own it finds whoever is within ten metres.</summary>
    public IActiveSkill Give(ActiveSkillModel model)
    {
        model.SearchConfig ??= SkillStage.Around(10, fewest: 1);
        return Stage.Give(Hero, model);
    }

    public IActiveSkill Use(ActiveSkillModel model) => Use(Give(model));

    public static IActiveSkill Use(IActiveSkill skill)
    {
        Assert.True(skill.IsAvailable());
        skill.Use();
        return skill;
    }

    public void Call(string eventName) => Hero.FakeAnimator.Call(eventName);

    public void Step(int frames = 1) => Stage.Arena.Step(frames);

    private FakeUnit Add(UnitType team, Vector3 position)
    {
        var unit = Stage.Add(team, position);
        unit.FakeMovement.Body = unit.Body;
        unit.FakeAnimator.Skin = unit.Transform;
        return unit;
    }
}
