using Arena.Content.Heroes;
using Arena.Engine.Drawing;
using Arena.Engine.Maths;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units;

namespace Arena.Bench;

internal static class CameraBench
{
    private const int Battles = 8;

    public static void Run()
    {
        if (Environment.GetEnvironmentVariable("REC") is not null) { Record(); return; }
        if (Environment.GetEnvironmentVariable("PLACES") is not null)
        {
            Parallel.ForEach(Arena.Content.Arenas.ArenaList.All, place => Console.WriteLine($"{place.Name} {CameraPlaces.CountBad(place)}"));
            return;
        }
        foreach (var view in new[]{RobotView.EnemyInTheMiddle})
        {
            var lines = new string[HeroList.All.Count];
            Parallel.For(0, lines.Length, i =>
            {
                var hero = HeroList.All[i];
                if (Environment.GetEnvironmentVariable("HERO") is { } only && only != hero.Figure.Name) return;
                var sights = new Sights();
                for (var seed = 0; seed < Battles; seed++) sights.Add(Play(new(5, seed, hero: hero.Id), view));
                lines[i] = $"{view} {hero.Figure.Name} close {sights.Close} victim {100.0 * sights.VictimHidden / sights.Close:0.0} hero {100.0 * sights.HeroHidden / sights.Frames:0.0}";
            });
            foreach (var line in lines) Console.WriteLine(line);
        }

        var boss = new Sights();
        for (var seed = 0; seed < 4; seed++) boss.Add(Play(new(20, seed), RobotView.LeftAlone));
        Console.WriteLine($"boss victim {100.0 * boss.VictimHidden / boss.Close:0.0} hero {100.0 * boss.HeroHidden / boss.Frames:0.0}");
    }

    private static Sights Play(PlayedBattle battle, RobotView view)
    {
        battle.Player.View = view;
        var sights = new Sights();
        var flow = battle.Game.Container.Resolve<GameStateMachine>();
        var enemies = battle.Game.Container.Resolve<IActiveEnemyProvider>().ActiveEnemy;
        while (flow.ActiveState is GameLoopState && battle.Seconds < 120)
        {
            battle.Step();
            if (battle.Seconds < 1 || battle.Hero is not { } hero || hero.IsDyingOrDead()) continue;
            var eye = battle.World.Drawing.MainCamera!.Eye;
            var own = new Silhouette(hero.Animator.SelectedSkin!);
            var others = new List<(float Distance, Silhouette Shape)>();
            for (var i = 0; i < enemies.Count; i++)
                if (!enemies[i].Unit.IsDyingOrDead())
                    others.Add((UnitUtils.DistanceBetweenCenters(hero, enemies[i].Unit), new(enemies[i].Unit.Animator.SelectedSkin!)));
            sights.Frames++;
            if (own.IsHidden(eye, others.Select(o => o.Shape))) sights.HeroHidden++;
            if (others.Count == 0) continue;
            var (distance, victim) = others.MinBy(o => o.Distance);
            if (hero.CombatManager.ActiveSkills.ActiveSkill?.Target is Arena.Game.Skills.UnitSkillTarget { HasTarget: true } t && !t.Unit.IsDyingOrDead() && t.Unit != hero && UnitUtils.DistanceBetweenCenters(hero, t.Unit) is < 2 and var dd)
                (distance, victim) = (dd, new(t.Unit.Animator.SelectedSkin!));
            if (distance > 2) continue;
            sights.Close++;
            if (Out.Value is { } w)
            {
                var target = enemies.First(e => !e.Unit.IsDyingOrDead() && UnitUtils.DistanceBetweenCenters(hero, e.Unit) == distance).Unit;
                w.Write((int)(battle.Seconds * 60)); w.Write(hero.State.Attributes.Has(Arena.Game.Units.Attributes.UnitAttributesUtility.UsingSkill) ? 1f : 0f);
                Put(w, hero.Body.Position); Put(w, target.Body.Position); w.Write(((Arena.Game.Cameras.CameraManager)battle.Game.Container.Resolve<Arena.Game.Cameras.ICameraManager>()).PlayerCamera.AxisRotations.X);
                foreach (var m in victim._marks) Put(w, m);
                foreach (var (m, r) in own._beads) { Put(w, m); w.Write(r); }
            }
            if (victim.IsHidden(eye, own)) { sights.VictimHidden++;
            if (Environment.GetEnvironmentVariable("V") is not null) { var sk = hero.CombatManager.ActiveSkills.ActiveSkill; var tg=sk?.Target?.Target; 
               var e2 = tg?.Position ?? others.MinBy(o=>o.Distance).Shape._marks[2];
               var aside = Angles.Difference(Angles.BearingOf(hero.Body.Position-eye), Angles.BearingOf(e2-hero.Body.Position));
               Console.WriteLine($"H {hero.Stats.Preset.AssetName} {sk?.Key ?? "none"} target {tg is not null} d {MathF.Round(Vectors.FlatDistance(e2,hero.Body.Position)*4)/4} aside {MathF.Round(aside/20)*20}"); } }
        }

        return sights;
    }

    static readonly ThreadLocal<BinaryWriter?> Out = new();
    static void Put(BinaryWriter w, Vector3 v) { w.Write(v.X); w.Write(v.Y); w.Write(v.Z); }
    public static void Record()
    {
        Parallel.For(0, 5, i =>
        {
            var hero = HeroList.All[i];
            using var w = new BinaryWriter(File.Create($"/tmp/camera/{hero.Figure.Name}.bin"));
            Out.Value = w;
            for (var seed = 0; seed < 5; seed++) Play(new(5, seed, hero: hero.Id), RobotView.EnemyInTheMiddle);
            Out.Value = null;
        });
    }

    private sealed class Sights
    {
        public int Frames, HeroHidden, Close, VictimHidden;

        public void Add(Sights other)
        {
            Frames += other.Frames;
            HeroHidden += other.HeroHidden;
            Close += other.Close;
            VictimHidden += other.VictimHidden;
        }
    }
}
