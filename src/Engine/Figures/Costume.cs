namespace Arena.Engine.Figures;

/// <summary>
/// Paints the skin of a body, point by point. Big shapes first: at the distance of the game only they are seen.
/// Costumes are painted side by side on many threads, so they hold no state.
/// </summary>
public abstract class Costume
{
    protected abstract void Torso(ref CostumePoint at);
    protected abstract void Arm(ref CostumePoint at);
    protected abstract void Leg(ref CostumePoint at);
    protected abstract void Foot(ref CostumePoint at);
    protected abstract void Head(ref CostumePoint at);

    internal void Paint(ref CostumePoint at)
    {
        at.Base(at.Colors.Suit);
        switch (at.Part)
        {
            case BodyPart.Torso: Torso(ref at); break;
            case BodyPart.Arm: Arm(ref at); break;
            case BodyPart.Leg: Leg(ref at); break;
            case BodyPart.Foot: Foot(ref at); break;
            case BodyPart.Head: Head(ref at); break;
        }
    }
}
