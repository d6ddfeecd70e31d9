/*
 * Picks the benchmarks to run from the command line, where each name is a key of the sections
 * table. A single name runs its section directly, while several names, or none for the whole
 * table, go one by one through ChildBench. An unknown name ends the program with exit code 1
 * before anything is measured.
 */
using Arena.Bench;
using Arena.Bench.Drawing;
using Arena.Bench.Foundation;
using Arena.Bench.Journey;
using Arena.Bench.Playing;
using Arena.Bench.Saving;
using Arena.Bench.Sight;
using Arena.Bench.Sounds;
using Arena.Bench.Units;

var sections = new Dictionary<string, Action>
{
    ["routines"] = RoutinesBench.Run,
    ["loop"] = LoopBench.Run,
    ["scopes"] = ScopesBench.Run,
    ["store"] = StoreBench.Run,
    ["interface"] = InterfaceBench.Run,
    ["films"] = FilmBench.Run,
    ["physics"] = PhysicsBench.Run,
    ["navigation"] = NavigationBench.Run,
    ["animation"] = AnimationBench.Run,
    ["units"] = UnitsBench.Run,
    ["skills"] = SkillsBench.Run,
    ["graph"] = GraphBench.Run,
    ["save"] = SaveBench.Run,
    ["damage"] = DamageBench.Run,
    ["sound"] = SoundBench.Run,
    ["foundation"] = FoundationBench.Run,
    ["battle"] = BattleBench.Run,
    ["balance"] = BalanceBench.Run,
    ["feel"] = FeelBench.Run,
    ["monkey"] = MonkeyBench.Run,
    ["camera"] = CameraBench.Run,
    ["drawing"] = DrawingBench.Run,
    ["journey"] = JourneyBench.Run,
};

// Comes before the check of names, since these three arguments aren't meant as sections.
if (args is [JourneyBench.StageSwitch, var stage, var folder])
{
    JourneyBench.RunStage(stage, folder);
    return 0;
}

// The result is null, and so no match, when all names are known or none are given.
if (args.FirstOrDefault(name => !sections.ContainsKey(name)) is { } unknown)
{
    Console.Error.WriteLine($"There is no section '{unknown}'. Known are: {string.Join(", ", sections.Keys)}.");
    return 1;
}

if (args is [var only]) sections[only]();
else foreach (var name in args.Length > 0 ? args : [.. sections.Keys]) ChildBench.Run(typeof(Program), name);
return 0;
