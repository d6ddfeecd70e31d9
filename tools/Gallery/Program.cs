/*
 * Starts the gallery: the first word chooses a mode, and the rest go to it as its own arguments.
 * The mode first makes its pictures or sounds; then, if someone is there to watch and the mode has
 * an exhibition, a live view opens. Without a screen, modes that need one are handed over to a
 * virtual screen with all arguments.
 */
using Arena.Gallery;
using Arena.Gallery.Live;

var modes = new Dictionary<string, Action<string[]>>
{
    ["cast"] = CastGallery.Run,
    ["arena"] = ArenaGallery.Run,
    ["nightfall"] = NightfallGallery.Run,
    ["fight"] = FightGallery.Run,
    ["battle"] = BattleGallery.Run,
    ["camera"] = CameraGallery.Run,
    ["effects"] = EffectsGallery.Run,
    ["graphs"] = GraphGallery.Run,
    ["interface"] = InterfaceGallery.Run,
    ["films"] = FilmGallery.Run,
    ["windows"] = WindowGallery.Run,
    ["moves"] = MovesGallery.Run,
    ["skills"] = SkillGallery.Run,
    ["sound"] = SoundGallery.Run,
};
// Functions, so that an exhibition is made only when its live view opens.
var exhibitions = new Dictionary<string, Func<Exhibition>>
{
    ["cast"] = () => new CastExhibition(),
    ["moves"] = () => new MovesExhibition(),
    ["arena"] = () => new ArenaExhibition(),
    ["effects"] = () => new EffectsExhibition(),
};

var words = args.Where(word => word != "--pictures").ToArray();
if (words.Length == 0 || !modes.TryGetValue(words[0], out var run))
{
    Console.Error.WriteLine($"Say what to show: {string.Join(", ", modes.Keys)}. A name behind it shows only that one.");
    return 1;
}

// Graphs and moves are drawn and sounds are written without a window.
if (!Spectators.HasScreen && words[0] is not ("graphs" or "moves" or "sound")) return Spectators.RunOnVirtualScreen(args);
run(words[1..]);
// The two lengths differ only if --pictures was given and filtered out, and then no live view
// opens. The second word, if there is one, says what to show first.
if (words.Length == args.Length && Spectators.AreThere && exhibitions.TryGetValue(words[0], out var exhibition))
    LiveView.Open(exhibition(), words.ElementAtOrDefault(1) ?? "");
return 0;
