using Arena.Engine.Figures;

namespace Arena.Engine.Tests.Figures;

/// <summary>Each part of the body in a colour of its own; a face that is hurt is black.</summary>
internal sealed class PlainCostume : Costume
{
    protected override void Torso(ref CostumePoint at) => at.Base(at.Colors.Suit);
    protected override void Arm(ref CostumePoint at) => at.Base(at.IsRight ? at.Colors.Accent : at.Colors.Glove);
    protected override void Leg(ref CostumePoint at) => at.Base(at.Colors.Second);
    protected override void Foot(ref CostumePoint at) => at.Base(at.Colors.Boot);
    protected override void Head(ref CostumePoint at) => at.Base(at.Face == Expression.Hurt ? FigureColors.Dark : at.Colors.Skin);
}
