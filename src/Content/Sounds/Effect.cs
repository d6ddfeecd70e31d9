using Arena.Engine.Audio;

namespace Arena.Content.Sounds;

/// <summary>One effect: its key, how many variants, how loud it shall be heard (LUFS), and its recipe.</summary>
public sealed record Effect(
    string Key, int Variants, double Loudness, Func<SeededRandom, Wave> Recipe, bool IsLoop = false, bool IsWide = false)
{
    private const float Variation = 5;

    public SoundClip[] Clips() => [.. Enumerable.Range(1, Variants).Select(Clip)];

    private SoundClip Clip(int number) =>
        new($"{Key} {number}", () => Mastering.Clip(Recipe(new SeededRandom(Key, number - 1)), Loudness, IsLoop), IsLoop)
        {
            Sound = Key,
            IsWide = IsWide,
            Variation = IsLoop || Sfx.IsSignal(Key) ? 0 : Variation,
        };
}
