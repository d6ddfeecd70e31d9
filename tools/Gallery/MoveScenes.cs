/*
 * Scripts short scenes in which one move is broken into or followed by another. Each scene's
 * Direct is called with the time since the scene began, before the stage steps, and sets speed,
 * parameters or triggers for that frame. Direct keeps no state of its own: what lasts is worked
 * out anew from the time, and what happens once goes through At.
 */
namespace Arena.Gallery;

/// <summary>Moves that flow into each other, as in the game.</summary>
internal static class MoveScenes
{
    /// <param name="Direct">Is told the stage and its time before every frame.</param>
    internal sealed record Scene(string Name, float From, float Every, Action<MoveStage, float> Direct);

    /// <summary>
    /// From is the time of the first picture and Every the gap to the next. In "stand, run, stop"
    /// the speed climbs from 0.1 s, is held at 6 from 0.5 s to 1.1 s, and is back at 0 at 1.4 s.
    /// </summary>
    public static readonly Scene[] All =
    [
        new("run jab cross kick", 0.25f, 0.07f, (stage, time) =>
        {
            // The stage keeps its speed until told otherwise, so it has to be set to nothing once
            // the run is over.
            stage.Speed = time < 0.45f ? new(0, 6) : default;
            At(time, 0.45f, () => stage.Animator.SetTrigger("LightAttack", 0));
            At(time, 0.75f, () => stage.Animator.SetTrigger("LightAttack", 3));
            At(time, 1.09f, () => stage.Animator.SetTrigger("LightAttack", 2));
        }),
        new("stand, run, stop", 0.05f, 0.1f, (stage, time) =>
            stage.Speed = new(0, Math.Clamp(Math.Min((time - 0.1f) * 15, (1.4f - time) * 20), 0, 6))),
        new("turn on the spot", 0.05f, 0.08f, (stage, time) =>
        {
            stage.Animator.Parameters.SetFloat("RotateDirection", 1);
            stage.Animator.Parameters.SetBoolean("Rotate", time is > 0.1f and < 1.1f);
        }),
        new("broken off by a hit", 0, 0.06f, (stage, time) =>
        {
            At(time, 0.05f, () => stage.Animator.SetTrigger("LightAttack", 1));
            At(time, 0.25f, () => stage.Animator.SetTrigger("Hit", 0));
        }),
        new("walk and shoot", 0.3f, 0.12f, (stage, time) =>
        {
            stage.Speed = new(0, 1.8f);
            At(time, 0.5f, () => stage.Animator.SetTrigger("Gun", 0));
            At(time, 1.1f, () => stage.Animator.SetTrigger("Gun", 1));
            At(time, 1.8f, () => stage.Animator.SetTrigger("interrupt"));
        }),
        new("knocked down and up", 0, 0.14f, (stage, time) =>
        {
            At(time, 0.05f, () => stage.Animator.SetTrigger("KnockDown_Up", 0));
            At(time, 0.45f, () => stage.Animator.SetTrigger("KnockDown_Down", 0));
            At(time, 0.80f, () => stage.Animator.SetTrigger("KnockDown_End", 0));
            At(time, 1.50f, () => stage.Animator.SetTrigger("StandUp", 0));
        }),
    ];

    /// <summary>
    /// The window is half a frame to each side. With frames 1/60 s apart, a moment of 1.09 s is met
    /// by the frame at 1.083 s alone, so a trigger is pulled once.
    /// </summary>
    private static void At(float time, float moment, Action act)
    {
        if (MathF.Abs(time - moment) < 1 / 120f) act();
    }
}
