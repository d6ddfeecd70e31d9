namespace Arena.Engine.Effects;

/// <summary>
/// Plays a recipe where its object is. The object's size scales it, its forward direction is that of the blow.
/// It lives and ends the same whether anybody draws it or not.
/// </summary>
public sealed class EffectPlayer : DrawnEffect, ILateUpdate
{
    private EffectPieces _pieces = null!;
    private long _startFrame;

    public EffectRecipe? Recipe { get; set; }
    public bool PlaysWhenEnabled { get; set; } = true;

    /// <summary>For how many seconds repeated parts are born again, in place of the recipe's own.</summary>
    public float? Lasts { get; set; }

    /// <summary>In place of the recipe's own.</summary>
    public EffectPace? Pace { get; set; }

    /// <summary>Multiplies all colours; a low alpha leaves only dots.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Where coins and the like fly to.</summary>
    public Transform? Home { get; set; }

    /// <summary>Pieces are born on this instead of around the middle; what lies on the floor stays there.</summary>
    public IEmissionShape? Shape { get; set; }

    /// <summary>Height of the floor on which pieces bounce.</summary>
    public float Floor { get; set; }

    /// <summary>Something of this effect is still to come or to be seen; children don't count.</summary>
    public bool IsPlaying => _pieces is { IsAlive: true };

    /// <summary>The last piece is gone. Not raised by <see cref="Clear"/>.</summary>
    public event Action? Ended;

    /// <summary>From the start, whatever was playing. Effects below this object play too.</summary>
    public void Play()
    {
        PlayAlone();
        VisitBelow(Object, static effect => effect.PlayAlone());
    }

    /// <summary>Nothing more is born here and below; what flies ends its way.</summary>
    public void Stop()
    {
        _pieces?.Fade();
        VisitBelow(Object, static effect => effect._pieces?.Fade());
    }

    /// <summary>Everything here and below is gone at once.</summary>
    public void Clear()
    {
        _pieces?.Clear();
        VisitBelow(Object, static effect => effect._pieces?.Clear());
    }

    /// <summary>Bursts lie on top of the ribbons and lines that led to them.</summary>
    protected internal override float Overlap => 0.6f;

    public void LateUpdate(float deltaTime)
    {
        // The frame of contact shows the very first moment.
        if (!IsPlaying || World.Clock.Frame == _startFrame) return;
        _pieces.Step((Pace ?? Recipe!.Pace).Pass(World.Clock), Setting());
        if (!_pieces.IsAlive) Ended?.Invoke();
    }

    protected override void OnCreated() => _pieces = new(new(World.CosmeticRandom.Range(0, int.MaxValue)));

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysWhenEnabled) PlayAlone();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _pieces.Clear();
    }

    protected internal override void DrawOnFloor(EffectCanvas canvas) => Draw(canvas, onFloor: true);
    protected internal override void Draw(EffectCanvas canvas) => Draw(canvas, onFloor: false);

    protected internal override void DrawShadow(EffectCanvas canvas)
    {
        if (IsPlaying) PiecePainter.DrawShadows(canvas, _pieces, Transform.Position);
    }

    private void Draw(EffectCanvas canvas, bool onFloor)
    {
        if (IsPlaying) PiecePainter.Draw(canvas, _pieces, Transform.Position, Tint, Floor, onFloor);
    }

    private void PlayAlone()
    {
        if (Recipe is null || !IsRunning) return;
        _startFrame = World.Clock.Frame;
        _pieces.Start(Recipe, Setting(), Lasts ?? Recipe.Lasts);
    }

    private EffectSetting Setting()
    {
        var view = World.Drawing.MainCamera?.Transform.Rotation ?? Quaternion.Identity;
        var home = Home.IsAlive() ? Home.Position : (Vector3?)null;
        return new(Transform.Position, Transform.Forward, Transform.Scale.X, view, home, Shape, Floor);
    }

    private static void VisitBelow(SceneObject root, Action<EffectPlayer> visit)
    {
        for (var i = 0; i < root.ChildCount; i++)
        {
            var child = root.GetChild(i);
            for (var j = 0; j < child.Components.Count; j++)
                if (child.Components[j] is EffectPlayer effect)
                    visit(effect);
            VisitBelow(child, visit);
        }
    }
}
