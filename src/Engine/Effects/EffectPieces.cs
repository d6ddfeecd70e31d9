namespace Arena.Engine.Effects;

/// <summary>All pieces of one playing effect. Needs no scene and no picture.</summary>
internal sealed class EffectPieces(RandomSource random)
{
    private readonly PieceMotion _motion = new(random);
    private Piece[] _pieces = [];
    private float _age;
    private float _lasts;
    private Vector3 _origin;

    public EffectRecipe? Recipe { get; private set; }

    /// <summary>Something of it is still to come or to be seen.</summary>
    public bool IsAlive { get; private set; }

    public ReadOnlySpan<Piece> All => _pieces.AsSpan(0, Recipe?.PieceCount ?? 0);

    /// <param name="lasts">For how many seconds repeated parts are born again.</param>
    public void Start(EffectRecipe recipe, in EffectSetting setting, float lasts)
    {
        Recipe = recipe;
        if (_pieces.Length < recipe.PieceCount) _pieces = new Piece[recipe.PieceCount];
        (_age, _lasts, _origin, IsAlive) = (0, lasts, setting.Origin, true);
        var next = 0;
        foreach (var part in recipe.Parts)
            for (var i = 0; i < part.Count; i++, next++)
            {
                _motion.Bear(ref _pieces[next], part, i, setting);
                _pieces[next].Age = -part.Delay - part.Gap * i;
            }
    }

    /// <summary>Nothing more is born; what lives goes on.</summary>
    public void Fade()
    {
        _lasts = 0;
        foreach (ref var piece in _pieces.AsSpan())
            if (piece.Age < 0)
                piece.Age = piece.Life + 1;
    }

    public void Clear()
    {
        IsAlive = false;
        Recipe = null;
    }

    public void Step(float seconds, in EffectSetting setting)
    {
        if (!IsAlive || Recipe is null) return;
        _age += seconds;
        var moved = setting.Origin - _origin;
        _origin = setting.Origin;
        IsAlive = false;
        var next = 0;
        foreach (var part in Recipe.Parts)
            for (var i = 0; i < part.Count; i++, next++)
            {
                ref var piece = ref _pieces[next];
                if (piece.IsOver) continue;
                if (part.StaysBehind && piece.Age >= 0) piece.Position -= moved;
                _motion.Step(ref piece, part, seconds, setting);
                if (piece.IsOver && part.Repeats && _age < _lasts) _motion.Bear(ref piece, part, i, setting);
                if (!piece.IsOver) IsAlive = true;
            }
    }
}
