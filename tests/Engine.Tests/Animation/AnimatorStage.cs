/*
 * Sets up a small world with a body, a skin on it and an animator, so that a test can fire
 * triggers, let time pass and read the outcome. The constructor writes the clips first, since the
 * controller finds them by name, then builds the figure and makes one step. Events raised by clips
 * collect in Heard in the order of their arrival, and Run moves the world on by whole frames.
 */
using Arena.Engine.Animation;

namespace Arena.Engine.Tests.Animation;

/// <summary>A body with a skin that knows a few short clips.</summary>
internal sealed class AnimatorStage
{
    public const float Frame = 1 / 60f;

    private static readonly Pose Rest = new Pose().Hips(0, 0.9, 0)
        .LeftHand(0, -0.5, 0.5).RightHand(0, -0.5, 0.5).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0)
        .LeftFoot(-0.2, 0, 0).RightFoot(0.2, 0, 0).LeftKnee(0, 0, 1).RightKnee(0, 0, 1);

    private readonly Dictionary<string, Clip> _clips = [];

    public AnimatorStage()
    {
        Write("idle", clip => Still(clip, 1).Loop());
        Write("other idle", clip => Still(clip, 1).Loop());
        Write("fall", clip => Still(clip, 1).Loop());
        // Four events, so a jab played to its end adds exactly four entries to Heard.
        Write("jab", clip => Still(clip, 0.5).On(0, "begin").On(0.2, "hit").On(0.3, "back").On(0.5, "end"));
        Write("long jab", clip => Still(clip, 0.8).On(0.4, "long hit"));
        Write("step", clip => Still(clip, 0.5).Root(0.5, forward: 1, yaw: 90, easing: Easing.Linear));
        Write("spin", clip => Still(clip, 0.2).On(0, "turn").On(0.1, "half").Loop());
        Write("die", clip => Still(clip, 0.3).Hold());
        Write("block", clip => Still(clip, 0.1).On(0.1, "blocked").Hold());
        // Aiming is held while shooting is not, which lets a shot end by falling back to the aim.
        Write("aim", clip => Still(clip, 0.1, Rest.RightHand(0, 0, 1)).Hold());
        Write("shoot", clip => Still(clip, 0.1, Rest.RightHand(0, 0.5, 0.8)).On(0.05, "shot"));

        // An unknown clip name throws here, as the dictionary has no fallback. The place of a clip
        // in its list is the index a trigger asks for: "Attack" with 1 is "long jab".
        var controller = new AnimatorController(name => _clips[name],
        [
            new("IdleStyle", "idle", "other idle"),
            new("Attack", "jab", "long jab"),
            new("Step", "step"),
            new("Spin", "spin"),
            new("DeathTrigger", "die") { IndexParameter = "DeathType", While = "Death", IsFinal = true },
            new("DefendTrigger", "block") { IndexParameter = "DefendId", While = "Defend" },
            new("Gun", "aim", "shoot") { IsUpperBody = true },
        ])
        {
            Styles = [new("plain", Rest, Gait, Gait, Gait, [Rest, Rest, Rest, Rest], [Rest, Rest, Rest, Rest])],
            Fall = "fall",
        };

        Body = new(Test.World, "body");
        Skin = new(Body, "skin");
        Animator = new(new(BodyProportions.Average), controller);
        Animator.Receive("AnimatorEvent", name => Heard.Add((string)name!));
        Skin.Add(Animator);
        Body.SetActive(true);
        Test.Step();
    }

    private static Gait Gait => new() { Cycle = 0.8f, Stand = 0.6f, Width = 0.1f, Lift = [0, 0.1f, 0], HeelUp = [0, 10, 0] };

    public TestWorld Test { get; } = new();
    public SceneObject Body { get; }
    public SceneObject Skin { get; }
    public Animator Animator { get; }
    public List<string> Heard { get; } = [];

    public void Run(double seconds)
    {
        // Rounding absorbs the error of the float: 0.3 s gives 18 steps, and a single Frame gives
        // one.
        for (var i = 0; i < Math.Round(seconds / Frame); i++) Test.Step();
    }

    public Vector3 RightHand => Animator.Bone(Bone.RightHand).Transform.LocalPosition;

    private void Write(string name, Action<ClipBuilder> write)
    {
        var clip = new ClipBuilder(name);
        write(clip);
        _clips[name] = clip.Build();
    }

    /// <summary>
    /// Starts and ends in the same pose, so movement seen within a clip comes from blending or root
    /// motion, not from its keys.
    /// </summary>
    private static ClipBuilder Still(ClipBuilder clip, double length, Pose? pose = null) =>
        clip.From(pose ?? Rest).Key(length, Easing.Linear, pose ?? Rest);
}
