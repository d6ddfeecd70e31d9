/*
 * Whole-number vectors of two and three axes, compared by value.
 */
namespace Arena.Game.Foundation.Values;

public readonly record struct Vector2Int(int X, int Y);

public readonly record struct Vector3Int(int X, int Y, int Z);
