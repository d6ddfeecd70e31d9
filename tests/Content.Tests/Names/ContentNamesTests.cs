using Arena.Content.Sounds;
using Arena.Content.Texts;
using Arena.Engine.Effects;
using Arena.Engine.Interface;
using Arena.Game.Combat.Damage;
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Sounds;
using Arena.Game.Levels.Schemes;
using Arena.Game.Skills.Graphs;
using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Shots;
using Arena.Game.Skills.Heroes.Air;
using Arena.Game.Skills.Heroes.Melee;
using Arena.Game.Skills.Heroes.Shooting;
using Arena.Game.Skills.Heroes.Webs;
using Arena.Game.Skills.Projectiles;
using Arena.Game.Units.Animation;

namespace Arena.Content.Tests.Names;

/// <summary>A wrong name fails: whatever the real content names exists. Each test lists all that is wrong.</summary>
public class ContentNamesTests
{
    private static readonly GameSet Set = new(typeof(ContentNamesTests).Assembly);
    private static readonly FigureMoves Moves = new(new());

    private static readonly AuthoredObjects Content =
        new([Set.Settings, Set.Units, .. WeaponPresets.All, .. MoveLibrary.Names.SelectMany(name => Moves.Get(name).Events)
            .Select(ArgumentOf)]);

    [Fact]
    public void Every_sound_exists()
    {
        var constants = typeof(Sfx).GetFields().Select(field => (new SoundKey((string?)field.GetRawConstantValue()), nameof(Sfx)));
        var known = Set.Settings.SoundsDatabase.Sounds.Select(sound => sound.Key).ToHashSet();
        AssertAll(Content.OfType<SoundKey>().Concat(constants), sound => sound.IsEmpty || known.Contains(sound.Key!));
    }

    [Fact]
    public void Every_move_exists()
    {
        AssertAll(typeof(Move).GetFields().Select(field => ((string?)field.GetRawConstantValue(), nameof(Move))), MoveLibrary.Has);
        AssertAll(Content.OfType<AnimatorTriggerInfo>(), trigger => trigger.IsEmpty || ClipOf(trigger) is not null);
    }

    [Fact]
    public void Every_effect_exists()
    {
        var known = Set.Content.Foundation.Effects.List.Select(effect => effect.Tag).ToHashSet();
        AssertAll(Content.OfType<EffectSelector>(), effect => effect.Tag.Length == 0 || known.Contains(effect.Tag));
    }

    [Fact]
    public void Every_hit_that_hurts_is_heard_and_seen() => Assert.Empty(Content.OfType<DamageObject>()
        .Where(hit => hit.Value.Data.Damage > 0)
        .Where(hit => hit.Value.Effects.Sound.IsEmpty || !IsSeen(hit.Value))
        .Select(hit => hit.Owner).Distinct());

    [Fact]
    public void Every_shouted_word_can_be_written() => AssertAll(
        EffectBook.All.Append(GadgetEffects.LaughingGas(1))
            .SelectMany(effect => effect.Parts.ToArray().SelectMany(part => part.Words ?? []).Select(word => (word, effect.Name))),
        word => Languages.Phrases().GetFrase(word) is { } phrase
            && Languages.All.All(language => Lettering.CanWrite(phrase.GetValueByLang(language))));

    [Fact]
    public void Every_pool_exists_with_the_class_that_is_asked_for()
    {
        var pools = Set.Content.Foundation.Pools.PoolableElements.Select(pool => (pool.ElementClass, pool.Tag)).ToHashSet();
        var named = Content.OfType<object>().Select(entry => (Pool: PoolOf(entry.Value), entry.Owner));
        AssertAll(named.Where(entry => !string.IsNullOrEmpty(entry.Pool.Key)), pool => pools.Contains(pool!));
    }

    [Fact]
    public void Every_picture_is_drawn() => AssertAll(Content.OfType<Sprite>(), sprite => !sprite.IsEmpty || sprite.Photo is not null);

    [Fact]
    public void Every_phrase_is_told_in_every_language()
    {
        var phrases = Languages.Phrases().Frases.ToDictionary(phrase => phrase.FraseKey);
        var named = Content.OfType<LevelFamily>().Select(family => (family.Value.FamilyId, family.Owner))
            .Concat(Set.Units.All.Select(unit => (unit.LocalizedName?.FraseKey ?? "", unit.AssetName)))
            .Concat(phrases.Keys.Select(key => (key, nameof(Languages))));
        foreach (var language in Languages.Presets().ObjectsList)
            AssertAll(named, key => phrases.TryGetValue(key, out var phrase) && phrase.HasLanguage(language.Lang));
    }

    [Fact]
    public void Every_skills_clips_call_the_events_that_it_waits_for()
    {
        var needs = Content.OfType<ActiveSkillModel>().SelectMany(model => ClipNeeds.Of(model.Value).Select(need => (need, model.Owner)));
        AssertAll(needs, need => ClipOf(need.Clip) is { } clip && ContainsInOrder(EventsOf(clip), need.Events));
    }

    [Fact]
    public void Every_graph_plays_a_clip_with_each_event_that_it_waits_for()
    {
        var waits = Content.OfType<SkillContext>().SelectMany(graph =>
        {
            var parts = new AuthoredObjects(graph.Value);
            var called = parts.OfType<AnimatorTriggerInfo>().Select(trigger => ClipOf(trigger.Value)).OfType<Clip>().SelectMany(EventsOf);
            return parts.OfType<WaitForAnimatorEventTaskNode>().Select(wait => wait.Value.WaitedEvent?.Value)
                .Select(name => ((Event: name, IsCalled: string.IsNullOrEmpty(name) || called.Contains(name)), graph.Owner));
        });
        AssertAll(waits, wait => wait.IsCalled);
    }

    [Fact]
    public void Every_skill_on_sale_gives_its_hero_something() =>
        AssertAll(HeroList.Skills.Select(skill => (skill, "the skill tree")), skill => skill.Abilities().Count > 0);

    /// <summary>Otherwise the unit would get only the first of them.</summary>
    [Fact]
    public void Different_skills_of_one_hero_have_different_keys() => AssertAll(
        HeroList.All.SelectMany(hero => hero.Skills.SelectMany(skill => skill.Abilities()).Concat(hero.Abilities()).OfType<ActiveAbility>()
            .GroupBy(ability => ability.Model.SkillName, ability => Describe(ability.Model))
            .Select(same => ((same.Key, Versions: same.Distinct().Count()), hero.Figure.Name))),
        skill => skill.Versions == 1);

    /// <summary>An empty table would prove nothing.</summary>
    private static void AssertAll<T>(IEnumerable<(T Value, string Owner)> entries, Func<T, bool> isRight)
    {
        var all = entries.ToList();
        Assert.NotEmpty(all);
        var wrong = all.Where(entry => !isRight(entry.Value)).Select(entry => $"{entry.Owner}: {entry.Value}").Distinct().ToList();
        Assert.True(wrong.Count == 0, string.Join("\n", wrong));
    }

    private static string Describe(ActiveSkillModel model) =>
        string.Join(", ", new AuthoredObjects(model).OfType<DamageObject>()
            .Select(hit => (hit.Value.AttackTrigger, hit.Value.Data.Damage)));

    private static object ArgumentOf(ClipEvent called) =>
        called.Receiver == nameof(UnitAnimator.PlaySFX) ? new SoundKey((string?)called.Argument) : called.Argument ?? "";

    private static (Type Class, string? Key) PoolOf(object part) => part switch
    {
        WeaponShootSkillModel gun => (typeof(Projectile), gun.ProjectileName),
        EquipAndShootSkillModel gun => (typeof(Projectile), gun.ProjectileName),
        FlameStrikeSkillModel missiles => (typeof(Projectile), missiles.ProjectileName),
        SingleWebShootData shot => (typeof(Projectile), shot.ProjectileKey),
        LaunchProjectileTaskNode node => (typeof(Projectile), node.ProjectileName.Value),
        SpawnProjectileTaskNode node => (typeof(Projectile), node.ProjectileName.Value),
        WeaponPreset weapon => (typeof(ProgressivePoolObject), weapon.MuzzleFlashName),
        AirLauncherSkillModel launcher => (typeof(ProgressivePoolObject), launcher.BonusEffectUnderFeet),
        PowerStrikeSkillModel strike => (typeof(ProgressivePoolObject), strike.BonusEffectUnderFeet),
        SplashSkillModel splash => (typeof(ProgressivePoolObject), splash.SplashEffectUnderFeet),
        MagicJumpSkillModel jump => (typeof(ProgressivePoolObject), jump.LandEffect),
        _ => default,
    };

    /// <summary>A negative index stands for any variant.</summary>
    private static Clip? ClipOf(AnimatorTriggerInfo trigger) =>
        Moves.Controller.ClipFor(trigger.ParameterName, Math.Max(trigger.ParameterValue, 0));

    private static IEnumerable<string?> EventsOf(Clip clip) =>
        clip.Events.Where(called => called.Receiver == nameof(UnitAnimator.AnimatorEvent) && called.Time < clip.Duration)
            .Select(called => (string?)called.Argument);

    private static bool ContainsInOrder(IEnumerable<string?> called, string[] wanted) =>
        called.Aggregate(0, (found, name) => found < wanted.Length && name == wanted[found] ? found + 1 : found) == wanted.Length;

    /// <summary>Poison tints its victim instead of showing an effect.</summary>
    private static bool IsSeen(DamageObject hit) =>
        hit.Effects is { ShowFX: true, Effect.Tag.Length: > 0 } || hit.HasAttributes(DamageChains.Poisonous);
}
