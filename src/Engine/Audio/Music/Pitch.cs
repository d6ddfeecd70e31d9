/*
 * Turns written note names into key numbers, and those into frequencies.
 */
namespace Arena.Engine.Audio.Music;

/// <summary>Pitches are key numbers, 60 being middle C.</summary>
public static class Pitch
{
    /// <summary>
    /// A letter's index is its semitones above C; blanks stand for black keys.
    /// </summary>
    private const string Letters = "C D EF G A B";

    public static double Hertz(int key) => 440 * Math.Pow(2, (key - 69) / 12.0);

    /// <summary>Reads "F#4" or "Bb2".</summary>
    public static int Read(string name)
    {
        int key = Letters.IndexOf(name[0]);
        if (key < 0 || !char.IsDigit(name[^1]))
            throw new FormatException($"\"{name}\" is no pitch: write a letter from A to G, # or b where needed, and the octave.");

        int shift = name[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        // "F#4" gives 5 + 1 + 12 * 5 = 66.
        return key + shift + 12 * (name[^1] - '0' + 1);
    }
}
