using Arena.Content;
using Arena.Content.Combat;
using Arena.Content.Demonstrations;
using Arena.Content.Enemies;
using Arena.Content.Heroes;
using Arena.Content.Moves;
using Arena.Engine.Input;
using Arena.Engine.Maths;
using Arena.Game.Skills.Heroes.Throwables;
using Arena.Game.Units;
using Arena.Game.Units.Signals;

namespace Arena.Bench.Playing;

/// <summary>How long a hero takes to do what the keys say, each time on an empty training ground.</summary>
internal static class ReactionTimes
{
    private const int Longest = 300;
    private const float FramesPerSecond = 60;

    /// <summary>In degrees. He doesn't care for less.</summary>
    private const float Aligned = 7;

    /// <summary>Frames that a running hero needs to look the other way. The key itself is read at the end of a frame.</summary>
    public static int TurnAbout(HeroDefinition hero)
    {
        var fight = Run(hero);
        var back = -fight.Hero.Body.Forward;
        fight.Player.Release(Key.W);
        fight.Player.Hold(Key.S);
        fight.Step();
        return CountFrames(fight, () => Vectors.Angle(fight.Hero.Body.Forward, back) < Aligned);
    }

    /// <summary>Frames that a running hero still moves after the key is up.</summary>
    public static int Stop(HeroDefinition hero)
    {
        var fight = Run(hero);
        fight.Player.ReleaseAll();
        var last = fight.Hero.Body.Position;
        return CountFrames(fight, () =>
        {
            var moved = Vector3.Distance(fight.Hero.Body.Position, last);
            last = fight.Hero.Body.Position;
            return moved < 0.001f;
        }) - 1;
    }

    /// <summary>Frames from the press until the first blow lands on somebody within reach.</summary>
    public static int FirstHit(HeroDefinition hero)
    {
        var fight = new Fight(hero.Figure.Name);
        var isHit = false;
        fight.AddEnemy(Thug.First.Figure.Name, new(0, 1.5f)).Events.Subscribe<TakeDamageSignal>(() => isHit = true);
        fight.Player.Hold(Key.MouseLeft);
        return CountFrames(fight, () => isHit);
    }

    /// <summary>
    /// Seconds from a light jab until the hero has walked out of the middle of a puddle of acid. At worst: it depends on when the next
    /// tick comes.
    /// </summary>
    public static float LeaveAcid(HeroDefinition hero) =>
        Enumerable.Range(0, 6).Max(tenth => LeaveAcid(hero, framesBefore: 2 + tenth * 6));

    /// <summary>Seconds from the last hit of a skill until the hero strikes again, though the player hammers the button.</summary>
    public static float NextBlow(SkillDefinition skill)
    {
        var ground = new TrainingGround(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()));
        using var scene = new SkillDemonstration(ground, skill);
        while (!scene.IsOver && scene.SinceLastBlow is null) Heal();
        var input = new ScriptedInput();
        ground.World.Input.Device = input;
        var hasStruck = false;
        var seconds = 0f;
        scene.Hero.Events.Subscribe<SkillStartSignal>(signal => hasStruck |= signal.Skill.Family == Game.Skills.SkillFamilies.Attack);
        for (var frame = 0; frame < Longest && !hasStruck; frame++)
        {
            if (frame % 4 < 2) input.Hold(Key.MouseLeft);
            else input.Release(Key.MouseLeft);
            seconds = scene.SinceLastBlow ?? 0;
            Heal();
        }

        return seconds;

        void Heal()
        {
            foreach (var enemy in scene.Enemies) enemy.Health.Receive(1000);
            scene.Step();
        }
    }

    private static float LeaveAcid(HeroDefinition hero, int framesBefore)
    {
        const float radius = 1.4f;
        var fight = new Fight(hero.Figure.Name);
        var lobber = fight.AddEnemy(Lobber.First.Figure.Name, new(0, -4));
        var middle = fight.Hero.Body.Position;
        Spill(fight, lobber);
        fight.Step(framesBefore);
        fight.Hero.TakeHit(new(Hits.Light(Move.Jab, 6).OnHero()) { TemporaryData = { Inflictor = lobber } });
        fight.Player.Hold(Key.W);
        return CountFrames(fight, () => Vector3.Distance(fight.Hero.Body.Position, middle) > radius) / FramesPerSecond;
    }

    private static Fight Run(HeroDefinition hero)
    {
        var fight = new Fight(hero.Figure.Name);
        fight.Player.Hold(Key.W);
        fight.Step(30);
        return fight;
    }

    private static void Spill(Fight fight, IUnit lobber)
    {
        var acid = Lobber.First.Skills().OfType<ThrowPoisonSkillModel>().First();
        var bottle = fight.Ground.Container.Build(acid.ThrowObject).Require<PoisonContainer>();
        var puddle = fight.Ground.Container.Build(bottle.Field);
        bottle.Object.Destroy();
        puddle.Transform.Position = fight.Hero.Body.Position;
        puddle.Require<PoisonField>().Init(acid.PoisonSettings, lobber).StartAttackSequence();
    }

    private static int CountFrames(Fight fight, Func<bool> isDone)
    {
        var frames = 0;
        do
        {
            fight.Step();
            frames++;
        }
        while (!isDone() && frames < Longest);
        return frames;
    }
}
