/*
 * Builds a crowded fight with frozen figures, saves a picture of it, and measures what its effects
 * cost. Figures, ribbons and webs are placed once in the constructor; hits and splinters are made
 * by the first Replay and restarted by later ones. Keep lists the objects of all these effects,
 * which lets Measure switch them off and on together. The stage gets Swing as its act, which keeps
 * the ribbons moving.
 */
using System.Diagnostics;
using Arena.Content.Enemies.Costumes;
using Arena.Engine.Effects;

namespace Arena.Gallery;

/// <summary>As much as ever happens at once: a hero and twelve enemies, 6 hits, 4 ribbons, 2 webs, 60 splinters.</summary>
internal sealed class BusyScene
{
    private const int BlockFrames = 18;

    private static readonly EffectRecipe[] Hits =
        [HitEffects.Heavy, HitEffects.Medium, HitEffects.Block, HitEffects.Light, HitEffects.Medium, HitEffects.Critical];

    private readonly Stage _stage;
    private readonly PosedFigure[] _cast;
    private readonly List<SceneObject> _effects = [];
    private readonly List<Ribbon> _ribbons = [];
    /// <summary>
    /// One slot for each hit, and the last one for the splinters.
    /// </summary>
    private readonly EffectPlayer?[] _players = new EffectPlayer?[Hits.Length + 1];

    public BusyScene(Stage stage)
    {
        _stage = stage;
        stage.Clear();
        stage.Look(new(2, 2.25f, -3.9f), new(0.1f, 1.05f, 1.6f), 48);
        // The order matters: ribbons, webs and hits below pick their figures by index.
        _cast =
        [
            stage.Stand(LynxCostume.Figure, 0, 0, 3, "hook", 0.27f),
            stage.Stand(HoodCostume.First, -0.12f, 1.3f, 186, "hit high", 0.06f),
            stage.Stand(BruteCostume.First, 2, 3, -149, "heavy idle"),
            stage.Stand(AcrobatCostume.First, -2.1f, 1.5f, 126, "high kick", 0.27f),
            stage.Stand(HoodCostume.Second, -1.25f, 3.9f, 160),
            stage.Stand(PunkCostume.First, 1.15f, 4.3f, -166, "hit high", 0.1f),
            stage.Stand(BruteCostume.Second, -3.9f, 3.7f, 132, "heavy idle"),
            stage.Stand(ThugCostume.First, 3.7f, 4.6f, -143, "hit high", 0.09f),
            stage.Stand(HoodCostume.Second, 3.1f, 1, -109, "jab", 0.17f),
            stage.Stand(AcrobatCostume.Second, 0.1f, 6.2f, 178, "acrobat idle"),
            stage.Stand(HoodCostume.First, -2.9f, 0.2f, 92, "hit high", 0.06f),
            stage.Stand(GunmanCostume.First, -2.6f, 6, 155),
            stage.Stand(ThugCostume.Second, 1.5f, 1.3f, 126, "death back", 1.05f),
        ];
        // Frozen poses keep the scene alike in both halves of the measurement.
        foreach (var figure in _cast) figure.Speed = 0;
        stage.Act = Swing;
        AddLines();
    }

    public void Save(string path)
    {
        Play();
        for (var frame = 0; frame < 14; frame++) _stage.Step();
        // Starts the hits afresh but not the splinters, so the picture has hits 3 frames old among
        // splinters 17 frames old.
        PlayHits();
        for (var frame = 0; frame < 3; frame++) _stage.Step();
        Studio.Save(_stage.Picture(), path);
    }

    /// <summary>The same moment with and without effects, a few frames each in turn, so that a busy machine spoils both alike.</summary>
    public void Measure()
    {
        const int blocks = 60;
        List<double> with = [], without = [];
        double workWith = 0, workWithout = 0;
        var garbage = 0L;
        for (var block = 0; block < blocks; block++)
        {
            // Even blocks have effects, odd ones do not, which makes 30 of each.
            var hasEffects = block % 2 == 0;
            foreach (var effect in _effects) effect.SetActive(hasEffects);
            if (hasEffects) Play();
            // Processor time of the whole process, so work on other threads counts too.
            var work = Environment.CpuUsage.TotalTime;
            for (var frame = 0; frame < BlockFrames; frame++)
            {
                var allocated = GC.GetAllocatedBytesForCurrentThread();
                var start = Stopwatch.GetTimestamp();
                _stage.Step();
                _stage.Draw();
                var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                // Leaves out six blocks of warming up and the first two frames after each switch.
                // That leaves 54 blocks of 16 frames, or 432 times on each side.
                if (block < 6 || frame < 2) continue;
                garbage = Math.Max(garbage, GC.GetAllocatedBytesForCurrentThread() - allocated);
                (hasEffects ? with : without).Add(time);
            }

            // Divided by the 30 blocks of one kind as well, so the sums come out as averages for
            // one frame. Unlike the frame times, they include the warm-up.
            var spent = (Environment.CpuUsage.TotalTime - work).TotalMilliseconds / BlockFrames / (blocks / 2);
            if (hasEffects) workWith += spent;
            else workWithout += spent;
        }

        // The last block is an odd one and leaves the effects off; they must be back on before
        // their triangles are counted.
        foreach (var effect in _effects) effect.SetActive(true);
        Play();
        _stage.Step();
        Console.WriteLine($"{_stage.CountTriangles()} triangles of effects");
        Console.WriteLine(
            $"frame with effects {Median(with):F2} ms, without {Median(without):F2} ms: {Median(with) - Median(without):F2} ms more");
        Console.WriteLine($"processor time a frame, all threads: {workWith:F1} ms with effects, {workWithout:F1} ms without");
        Console.WriteLine($"most bytes allocated in a frame: {garbage}");
    }

    private static double Median(List<double> times)
    {
        times.Sort();
        // Sorts the caller's list in place. An even count gives the upper of the two middle
        // values: 432 times give the one at index 216. The list must not be empty.
        return times[times.Count / 2];
    }

    private void AddLines()
    {
        for (var i = 0; i < 4; i++) _ribbons.Add(Keep(_stage.Make<Ribbon>(_cast[i].Head)));
        AddWeb(_cast[0].Fist(isLeft: true), _cast[6].Chest);
        AddWeb(_cast[8].Fist(isLeft: true), _cast[11].Chest);
    }

    private void AddWeb(Vector3 from, Vector3 to) => Keep(_stage.Make<LineDrawer>(default, line =>
    {
        line.Look = WebEffects.Cord;
        line.SetPoints(from, to);
    }));

    private void Play()
    {
        PlayHits();
        Replay(LootEffects.ManySplinters, new(1.9f, 0.5f, 2.3f), Hits.Length);
    }

    private void PlayHits()
    {
        // Spots match Hits by position, so a hit added there needs a spot here.
        Vector3[] spots = [_cast[0].Fist()
            + new Vector3(0, 0, 0.05f), _cast[5].Head, _cast[8].Fist(isLeft: true), _cast[10].Chest, _cast[4].Chest, _cast[7].Chest];
        for (var i = 0; i < Hits.Length; i++) Replay(Hits[i], spots[i], i);
    }

    private void Replay(EffectRecipe recipe, Vector3 at, int index)
    {
        // A player that exists is restarted as it is; recipe and place count only on the first
        // call. An index must therefore keep to one effect.
        if (_players[index] is { } player) player.Play();
        else _players[index] = Keep(_stage.Play(recipe, at));
    }

    private void Swing(int frame)
    {
        // Draws an ellipse around the head, 0.5 to the sides and 0.3 up and down, in about 18
        // frames. Adding i shifts the sideways swing, so the ribbons do not move in step.
        for (var i = 0; i < _ribbons.Count; i++)
            _ribbons[i].Transform.Position = _cast[i].Head
                + new Vector3(MathF.Sin(frame * 0.35f + i) * 0.5f, MathF.Cos(frame * 0.35f) * 0.3f, 0);
    }

    private T Keep<T>(T effect) where T : Component
    {
        _effects.Add(effect.Object);
        return effect;
    }
}
