using Arena.Bench.Playing;
using Arena.Content.Heroes;
using Arena.Content.Sounds;
using Arena.Engine.Audio;
using Arena.Engine.Audio.Synthesis;

namespace Arena.Bench.Sounds;

/// <summary>What the player hears: whether it is in tune, differs from one time to the next, and stands out from the music.</summary>
internal static class HeardSound
{
    private const int Plays = 10, Repetitions = 120;
    private const int Level = 5, Battles = 4, FightsInARow = 10;
    private const float LongestBattle = 60;
    private const double BlowSeconds = 0.1;

    /// <summary>A bar of battle music takes twice as long.</summary>
    private const int FramesToKnowABar = 60;

    private static readonly string[] Tuned =
        [Sfx.LevelWon, Sfx.HeroDefeat, Sfx.UiUnlock, Sfx.PowerFull, Sfx.PowerHealing, Sfx.PowerUltimate, Sfx.PowerCoin];

    private static readonly string[] Repeated = [Sfx.HitLight, Sfx.HitHeavy, Sfx.HitKick, Sfx.StepConcrete];

    public static void Run()
    {
        var played = new PlayedSounds();
        Figure.Print("sound.fanfares-off", Tuned.Max(key => Enumerable.Range(0, Plays).Max(_ => Math.Abs(played.Detune(key)))), "cents", 0);
        foreach (var key in Repeated) Figure.Print($"sound.{key}.distance.at-least", Distance(played, key), "dB", 4);

        var over = Enumerable.Range(1, Battles).AsParallel().SelectMany(BlowsOverMusic).Order().ToList();
        Figure.Print("sound.light-blow-over-music.at-least", over[over.Count / 2], "dB", 6);
        Figure.Print("sound.light-blow-over-music.softest-tenth.at-least", over[over.Count / 10], "dB", 2);

        var crowds = HeroList.All.AsParallel().Select(FightCrowd).ToList();
        Figure.Print("sound.enemies-hit-at-once.at-least", crowds.Max(crowd => crowd.MostHits), "enemies", 10);
        Figure.Print("sound.deepest-dip", crowds.Max(crowd => crowd.DeepestDip), "dB", 6);
        Figure.Print("sound.peak", crowds.Max(crowd => Math.Max(TruePeak.Of(crowd.Left), TruePeak.Of(crowd.Right))), "dBTP", -1);
        Figure.Print("sound.battle-music-heard.at-least", PercentOfBattleMusic(), "%", 100);
    }

    /// <summary>From one time to the next.</summary>
    private static double Distance(PlayedSounds played, string key)
    {
        Spectrum[] spectra = [.. Enumerable.Range(0, Repetitions).Select(_ => new Spectrum(played.Play(key)))];
        return spectra.Zip(spectra.Skip(1), static (one, next) => one.DistanceTo(next)).Average();
    }

    /// <summary>
    /// Each blow against the music at that moment. The same battle is recorded with nothing but blows, and with nothing but music.
    /// </summary>
    private static IEnumerable<double> BlowsOverMusic(int seed)
    {
        var blows = new RecordedBattle(new(Level, seed)).Only(Sfx.HitLight).WithoutMusic().Play(LongestBattle);
        var music = new RecordedBattle(new(Level, seed)).Only("").Play(LongestBattle);
        var (length, silent) = ((int)(BlowSeconds * Samples.Rate), 0);
        for (var i = 0; i < Math.Min(blows.Left.Count, music.Left.Count) - length; i++)
        {
            var isBlow = blows.Left[i] != 0 && silent > Samples.Rate / 100;
            silent = blows.Left[i] == 0 ? silent + 1 : 0;
            if (isBlow) yield return LoudnessOf(blows, i, length) - LoudnessOf(music, i, length);
        }
    }

    private static double LoudnessOf(RecordedBattle battle, int start, int length)
    {
        var silence = new float[Samples.Rate / 2]; // less than that can't be weighed
        return Loudness.Mean([.. battle.Left.GetRange(start, length), .. silence], [.. battle.Right.GetRange(start, length), .. silence]);
    }

    private static RecordedBattle FightCrowd(HeroDefinition hero) =>
        new RecordedBattle(new(BattleBench.CrowdLevel, seed: 1, write: BattleBench.Crowd, withAllSkills: hero))
        { IsCrowd = true }.Play(LongestBattle);

    /// <summary>The share that is heard in several fights, one after the other, with all that lies between them.</summary>
    private static double PercentOfBattleMusic()
    {
        var battle = new RecordedBattle(new(Level, seed: 1));
        var song = battle.Game.Set.Sounds.Battle;
        var framesOfBar = new Dictionary<int, int>();
        for (var fights = 0; fights < FightsInARow; fights++)
        {
            while (!battle.IsFighting) battle.Step();
            while (battle.IsFighting)
            {
                battle.Step();
                framesOfBar[song.Bar] = framesOfBar.GetValueOrDefault(song.Bar) + 1;
            }
        }

        return 100.0 * framesOfBar.Values.Count(frames => frames >= FramesToKnowABar) / song.Bars;
    }
}
