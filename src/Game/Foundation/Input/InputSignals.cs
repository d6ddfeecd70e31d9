namespace Arena.Game.Foundation.Input;

/// <summary>An action changed its state. Skill buttons are named after the family of their skills.</summary>
public readonly record struct ButtonInputSignal(string ActionName, ButtonState State);

/// <summary>Where the stick, or the keys in its place, points. Sent in every frame in which somebody steers.</summary>
public readonly record struct DirectionInputSignal(Vector2 Direction);
