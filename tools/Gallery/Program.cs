using Arena.Gallery;

var modes = new Dictionary<string, Action<string[]>>
{
    ["cast"] = CastGallery.Run,
    ["moves"] = MovesGallery.Run,
    ["arena"] = ArenaGallery.Run,
    ["effects"] = EffectsGallery.Run,
    ["fight"] = FightGallery.Run,
    ["camera"] = CameraGallery.Run,
    ["interface"] = InterfaceGallery.Run,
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
