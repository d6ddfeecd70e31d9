namespace Arena.Content.Cast;

/// <summary>Makes skins: objects that move and look like somebody of the cast.</summary>
public sealed class Casting
{
    private readonly Dictionary<FigureSpec, FigureMoves> _moves = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<(string Figure, WeaponShape Weapon), FigureMoves> _armedMoves = [];

    /// <summary>An <see cref="Animator"/> and a <see cref="FigureRenderer"/> on one object of the figure's size.</summary>
    public Template SkinOf(FigureSpec figure) => new(figure.Name, skin =>
    {
        var moves = MovesOf(figure);
        skin.Transform.LocalScale = new(figure.Proportions.Scale);
        skin.Add(new Animator(moves.Skeleton, moves.Controller));
        skin.Add(new FigureRenderer(figure));
    });

    public FigureMoves MovesOf(FigureSpec figure)
    {
        if (!_moves.TryGetValue(figure, out var moves)) _moves[figure] = moves = new(MannerOf(figure));
        return moves;
    }

    /// <summary>With a weapon that he has picked up; without one, his own.</summary>
    public FigureMoves MovesOf(FigureSpec figure, WeaponShape? weapon)
    {
        if (weapon is null) return MovesOf(figure);
        if (!_armedMoves.TryGetValue((figure.Name, weapon), out var moves))
            _armedMoves[(figure.Name, weapon)] = moves = new(MannerOf(figure with { Weapon = weapon }));
        return moves;
    }

    private static FigureManner MannerOf(FigureSpec figure) => new()
    {
        Proportions = figure.Proportions,
        Stance = figure.Stance,
        Weapon = figure.Weapon is { } weapon ? Weapons.HoldOf(weapon) : null,
        RecoversQuickly = Roster.IsHero(figure),
        HasShield = figure.Gear.Contains(Armour.Shield),
    };
}
