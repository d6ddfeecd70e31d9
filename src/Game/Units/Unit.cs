namespace Arena.Game.Units;

/// <summary>The component that the templates of heroes and enemies carry.</summary>
public sealed class Unit : AbstractUnit;
