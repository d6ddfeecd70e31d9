using Arena.Gallery;

var modes = new Dictionary<string, Action<string[]>>
{
    ["cast"] = CastGallery.Run,
    ["arena"] = ArenaGallery.Run,
    ["fight"] = FightGallery.Run,
    ["battle"] = BattleGallery.Run,
    ["camera"] = CameraGallery.Run,
    ["effects"] = EffectsGallery.Run,
    ["interface"] = InterfaceGallery.Run,
    ["moves"] = MovesGallery.Run,
    ["sound"] = SoundGallery.Run,
};

if (args.Length > 0 && modes.TryGetValue(args[0], out var run))
{
    run(args[1..]);
}
else
{
    Console.Error.WriteLine($"Say what to show: {string.Join(", ", modes.Keys)}. A name behind it shows only that one.");
    Environment.ExitCode = 1;
}
