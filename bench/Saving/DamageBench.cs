/*
 * Writes one sample save to a temporary folder, damages copies of it with each kind of SaveDamage
 * under many seeds, and tallies what becomes of them. The first round opens files with a checksum
 * through FileStore, beside a good second file, and wants every entry back. The second removes the
 * checksum and plays the damaged entries, where lost progress is allowed but an error or a stall
 * is not. The outcome texts carry the verdict, as Run judges them by how they start.
 */
using Arena.Engine.Storage;
using Newtonsoft.Json.Linq;

namespace Arena.Bench.Saving;

/// <summary>Damages a real saved game in every way, and opens it as the program does.</summary>
public static class DamageBench
{
    private const int CasesOfEachKind = 2000, CasesWithoutChecksum = 500;
    private const string FileName = "preferences.json", CopyName = FileName + ".last-good";

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("arena-damage-").FullName;
        // Disposed before the file is read, so the bytes are those that a closed store leaves
        // behind.
        using (var store = new FileStore(Path.Combine(folder, FileName), new ConsoleLogger())) SampleSave.WriteTo(store);
        var good = File.ReadAllBytes(Path.Combine(folder, FileName));
        var intact = SampleSave.Play(SaveDamage.ToStore(SaveDamage.Parse(good)));
        if (intact != new SaveOutcome(SampleSave.Level, false, null)) throw new InvalidOperationException($"Undamaged: {intact}");

        SaveDamage[] all = [.. SaveDamage.OfBytes, .. SaveDamage.OfEntries];
        var outcomes = Count("with a checksum", all, CasesOfEachKind, (kind, seed) => OpenDamaged(folder, good, kind, seed));
        Figure.Print("damage.changed-or-lost", outcomes.Count(outcome => !outcome.StartsWith("whole")), "cases", 0);

        var old = SaveDamage.Parse(good);
        old.Remove(SaveDamage.ChecksumKey);
        // Only damage that leaves valid JSON is used here, as PlayDamaged parses the file itself
        // and has no copy to fall back on.
        outcomes = Count("without", SaveDamage.OfEntries, CasesWithoutChecksum,
            (kind, seed) => PlayDamaged(SaveDamage.Print(old), kind, seed));
        Figure.Print("damage.old-file.crashed-or-stalled", outcomes.Count(outcome => !outcome.StartsWith("plays")), "cases", 0);
        Directory.Delete(folder, recursive: true);
    }

    private static List<string> Count(string title, SaveDamage[] kinds, int cases, Func<SaveDamage, int, string> attempt)
    {
        var all = new List<string>();
        foreach (var kind in kinds)
        {
            // Chance comes from the seed alone, so a case can run on any thread and be repeated.
            // The order gets lost, but outcomes are only counted.
            var outcomes = Enumerable.Range(0, cases).AsParallel().Select(seed => attempt(kind, seed)).ToList();
            // Failures in PlayDamaged carry their seed and so get a line each, while good outcomes
            // share one.
            foreach (var (outcome, count) in outcomes.CountBy(outcome => outcome))
                Console.WriteLine($"{title,-16} {kind.Name,-22} {count,5}  {outcome}");
            all.AddRange(outcomes);
        }

        return all;
    }

    /// <summary>A store that opens with every entry as it was is the undamaged game, which has been played.</summary>
    private static string OpenDamaged(string parent, byte[] good, SaveDamage kind, int seed)
    {
        var folder = Directory.CreateDirectory(Path.Combine(parent, $"{kind.Name} {seed}")).FullName;
        // Every fifth seed damages the copy instead, which makes 400 of 2000 cases.
        var (damaged, other) = seed % 5 == 0 ? (CopyName, FileName) : (FileName, CopyName);
        // Some kinds change the array they are given, and good is shared between threads, hence
        // the copy.
        File.WriteAllBytes(Path.Combine(folder, damaged), kind.Apply([.. good], new(seed)));
        File.WriteAllBytes(Path.Combine(folder, other), good);
        var log = new MemoryLogger();
        // Opening is the test. What the store leaves on disk once it's disposed is read back and
        // compared.
        new FileStore(Path.Combine(folder, FileName), log).Dispose();
        var kept = SaveDamage.EntriesOf(SaveDamage.Parse(File.ReadAllBytes(Path.Combine(folder, FileName))));
        Directory.Delete(folder, recursive: true);

        var isWhole = SaveDamage.EntriesOf(SaveDamage.Parse(good))
            .TrueForAll(entry => kept.Exists(found => JToken.DeepEquals(entry, found)));
        return !isWhole ? "CHANGED OR LOST" : log.Lines.Count == 0 ? "whole, from the file" : "whole, from the copy, with a warning";
    }

    private static string PlayDamaged(byte[] file, SaveDamage kind, int seed) =>
        SampleSave.Play(SaveDamage.ToStore(SaveDamage.Parse(kind.Apply(file, new(seed))))) switch
        {
            { Error: { } error } => $"ERROR, seed {seed}: {error[..Math.Min(error.Length, 600)]}",
            { IsStalled: true } => $"STALLED, seed {seed}",
            { WonLevel: SampleSave.Level } => "plays on at its level",
            _ => "plays, at another level or as a new game",
        };
}
