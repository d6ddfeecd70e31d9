using Arena.Engine.Figures;

namespace Arena.Engine.Tests.Figures;

/// <summary>Each part of the body in a colour of its own; a face that is hurt is black.</summary>
internal sealed class PlainCostume : Costume
{
    protected override void Torso(ref Spot at) => at.Base(at.Colors.Suit);
    protected override void Arm(ref Spot at) => at.Base(at.IsRight ? at.Colors.Accent : at.Colors.Glove);
    protected override void Leg(ref Spot at) => at.Base(at.Colors.Second);
    protected override void Foot(ref Spot at) => at.Base(at.Colors.Boot);
    protected override void Head(ref Spot at) => at.Base(at.Face == Expression.Hurt ? Palette.Dark : at.Colors.Skin);
}
