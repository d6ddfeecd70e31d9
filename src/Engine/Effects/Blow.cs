using Arena.Engine.Animation;
using Arena.Engine.Figures;

namespace Arena.Engine.Effects;

/// <summary>
/// All figures that make one strength of blow felt. Frames are sixtieths of a second in real time, counted from the frame of contact.
/// </summary>
public sealed record Blow
{
    public required string Name { get; init; }
    public required EffectRecipe Star { get; init; }

    /// <summary>Frames in which both fighters stand still.</summary>
    public int Stop { get; init; }

    /// <summary>Metres by which the victim trembles meanwhile.</summary>
    public float Tremble { get; init; }

    /// <summary>Length of the striking limb one frame before contact and in it.</summary>
    public float ReachBefore { get; init; } = 1;
    public float ReachAtContact { get; init; } = 1;

    /// <summary>Size of the fist or foot in the same frames.</summary>
    public float FistSize { get; init; } = 1;

    /// <summary>How white the victim turns for two frames.</summary>
    public float Whiteness { get; init; }

    /// <summary>After the stop the victim is thrown back so many metres, in so many seconds.</summary>
    public float Push { get; init; }
    public float PushTime { get; init; }

    /// <summary>Frames drawn as a flat comic panel.</summary>
    public int Panel { get; init; }

    /// <summary>Speed of the world after the stop, and seconds until it begins and ends to rise again.</summary>
    public float SlowMotion { get; init; } = 1;
    public float SlowTime { get; init; }
    public float SlowFading { get; init; }

    /// <summary>A finishing blow stops and slows everybody, any other only the two fighters.</summary>
    public bool StopsWorld => SlowMotion < 1;

    /// <summary>How the striking limb is drawn in a frame around the contact, which is frame 0.</summary>
    /// <param name="root">A forearm or a shin.</param>
    public LimbStretch LimbAt(int frame, Bone root) => frame switch
    {
        -1 => new(root, ReachBefore, FistSize),
        0 => new(root, ReachAtContact, FistSize),
        1 => new(root, 1, 1 + (FistSize - 1) * 0.4f),
        _ => new(root, 1, 1),
    };
}
