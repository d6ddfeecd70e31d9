using Arena.Engine.Effects;

namespace Arena.Game.Combat.Blows;

/// <summary>One victim and who struck it last: both are held, one trembles and turns white, the other's limb is stretched.</summary>
internal sealed class StruckFigure(FigureRenderer victim)
{
    private const float LongestReach = 1.2f;

    private static readonly (Bone End, Bone Root)[] Limbs =
    [
        (Bone.LeftHand, Bone.LeftForearm), (Bone.RightHand, Bone.RightForearm), (Bone.LeftFoot, Bone.LeftShin),
        (Bone.RightFoot, Bone.RightShin),
    ];

    private readonly BlowFeel _feel = new();
    private Blow? _blow;
    private FigureRenderer? _attacker;
    private Bone? _limb;
    private float _age;

    public FigureRenderer Victim => victim;

    public bool IsOver => _age > 0 && _feel is { FighterSpeed: > 0, Whiteness: 0 };

    /// <summary>Blows land while figures move: what they look like is only seen at the end of the frame.</summary>
    public void Strike(Blow blow, Vector3 direction, FigureRenderer? attacker, bool isCalm)
    {
        if (_blow is not null && !IsOver && _blow.Stop > blow.Stop) return;
        Release();
        (_blow, _attacker, _limb, _age) = (blow, attacker, null, 0);
        _feel.IsCalm = isCalm;
        _feel.Strike(blow, direction);
    }

    public void Show(float seconds)
    {
        var isHeld = _feel.FighterSpeed == 0;
        if (_age == 0 && victim.IsAlive() && _attacker.IsAlive()) _limb = FindLimb(_attacker);
        if (victim.IsAlive())
        {
            victim.IsHeld = isHeld;
            victim.Shift = _feel.Tremble;
            victim.Flash = new(1, 1, 1, _feel.Whiteness);
        }

        if (_limb is { } limb && _attacker.IsAlive())
        {
            _attacker.IsHeld = isHeld;

            // Nobody knows of a blow before it lands, so the frame before the contact comes in it.
            _attacker.Stretch = _blow!.LimbAt((int)(_age * 60 + 0.01f) - 1, limb);
        }

        _age += seconds;
        _feel.Step(seconds);
    }

    public void Release()
    {
        if (victim.IsAlive()) (victim.IsHeld, victim.Shift, victim.Flash) = (false, Vector3.Zero, Color.Clear);
        if (_limb is not null && _attacker.IsAlive()) (_attacker.IsHeld, _attacker.Stretch) = (false, null);
    }

    /// <summary>That of the fist or foot nearest to the victim. Null for a shot: it leaves the body of who fires it alone.</summary>
    private Bone? FindLimb(FigureRenderer attacker)
    {
        var chest = victim.Joint(Bone.Chest);
        var nearest = LongestReach;
        Bone? limb = null;
        foreach (var (end, root) in Limbs)
        {
            var distance = Vector3.Distance(attacker.Joint(end), chest);
            if (distance >= nearest) continue;
            nearest = distance;
            limb = root;
        }

        return limb;
    }
}
