namespace Arena.Engine.Figures;

public enum BodyPart
{
    Torso,
    Head,
    Arm,
    Leg,
    Foot,

    /// <summary>Gear in one of the plain colours.</summary>
    Swatch,
}

public enum Expression
{
    Calm,
    Hurt,
    Shout,
}
