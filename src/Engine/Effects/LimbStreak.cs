using Arena.Engine.Animation;
using Arena.Engine.Drawing;

namespace Arena.Engine.Effects;

/// <summary>
/// Strokes behind a fist or foot on its way to a blow. The clips of the animator on the same object say when, and which limb.
/// </summary>
public sealed class LimbStreak : Component, ILateUpdate
{
    /// <summary>Called with the <see cref="Bone"/> that strikes.</summary>
    public const string Receiver = "Streak";

    /// <summary>Seconds that a limb is followed.</summary>
    public const float Duration = 0.08f;

    private static readonly RibbonLook OfFist = new() { Width = 0.12f }, OfFoot = new() { Width = 0.18f };

    private Ribbon _ribbon = null!;
    private Bone _limb;
    private float _left;

    public required FigureRenderer Body { get; init; }

    public void LateUpdate(float deltaTime)
    {
        _ribbon.IsMoving = _left > 0;
        if (_left <= 0) return;
        _left -= deltaTime;
        _ribbon.Transform.Position = Body.Joint(_limb);
    }

    protected override void OnCreated()
    {
        _ribbon = new SceneObject(Object, "streak").Add<Ribbon>(ribbon => ribbon.IsMoving = false);
        Object.Require<Animator>().Receive(Receiver, limb => Follow((Bone)limb!));
    }

    private void Follow(Bone limb)
    {
        (_limb, _left) = (limb, Duration);
        _ribbon.Clear();
        _ribbon.Look = limb is Bone.LeftHand or Bone.RightHand ? OfFist : OfFoot;
    }
}
