using Arena.Bench;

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
    ["monkey"] = MonkeyBench.Run,
    ["drawing"] = DrawingBench.Run,
    ["journey"] = JourneyBench.Run,
};

if (args is [JourneyBench.StageSwitch, var stage, var folder])
{
    JourneyBench.RunStage(stage, folder);
    return 0;
}

var wanted = args.Length > 0 ? args : [.. sections.Keys];
foreach (var name in wanted)
{
    if (sections.TryGetValue(name, out var run))
    {
        run();
        continue;
    }

    Console.Error.WriteLine($"There is no section '{name}'. Known are: {string.Join(", ", sections.Keys)}.");
    return 1;
}

return 0;
