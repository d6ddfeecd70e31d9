/*
 * Pairs a name set at construction with a value that stays writable.
 */
namespace Arena.Common.Metagame.Core;

public sealed class Stat(string name, float value)
{
    public string Name { get; private set; } = name;
    public float Value { get; set; } = value;
}
