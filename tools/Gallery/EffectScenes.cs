/*
 * Describes the scenes that EffectsGallery films, each with a name, the frames to photograph and a
 * set-up method. The set-up aims the camera, places the figures and returns a callback that
 * receives the frame number. EffectsGallery clears the stage, stores that callback as the stage's
 * Act, then steps from frame 0 to the last listed frame and takes a picture at the listed ones.
 * Most callbacks start their effect on frame 0 and then leave it to run. State that must last
 * between frames lives in variables the callback captures.
 */
using Arena.Content.Enemies.Costumes;
using Arena.Engine.Effects;

namespace Arena.Gallery;

/// <summary>One scene for each effect.</summary>
internal static partial class EffectScenes
{
    /// <summary>
    /// Frame numbers at 60 to the second, dense at the start where a quick effect changes most. The
    /// last one, 15, is 250 ms; that of Medium, 32, is 533 ms.
    /// </summary>
    private static readonly int[] Fast = [0, 1, 2, 4, 6, 8, 11, 15];
    private static readonly int[] Medium = [0, 2, 4, 7, 11, 16, 23, 32];

    /// <summary>
    /// The list is built anew at each read, but no stage is touched until a scene's set-up runs.
    /// Frames must rise, because the last one ends the filming, and their count should be a
    /// multiple of the strip's four columns: 8 frames give 2 rows.
    /// </summary>
    public static IEnumerable<EffectScene> All =>
    [
        new("hit-light", Fast, stage => Hit(stage, HitEffects.Light, "jab")),
        new("hit-medium", Fast, stage => Hit(stage, HitEffects.Medium, "hook")),
        new("hit-heavy", Fast, stage => Hit(stage, HitEffects.Heavy, "high kick")),
        new("critical", [0, 1, 3, 6, 9, 13, 17, 22], stage => Hit(stage, HitEffects.Critical, "hook")),
        new("hurt", Fast, Hurt),
        new("block", Fast, Block),
        new("behind", [0, 3, 6, 9, 40, 43, 46, 50], Behind),
        new("step", [36, 38, 41, 44, 48, 52, 57, 63], Step),
        new("jump", Medium, Jump),
        new("land", Medium, Land),
        new("dash", [0, 2, 4, 6, 9, 13, 18, 25], Dash),
        new("shock", [0, 2, 5, 9, 14, 20, 30, 48], Shock),
        new("ribbon", [9, 11, 12, 13, 14, 15, 16, 19], Ribbons),
        new("web-line", [0, 2, 4, 5, 7, 10, 26, 34], WebLine),
        new("cocoon", [0, 4, 8, 14, 40, 66, 72, 78], Cocoons),
        new("shot", [0, 1, 2, 3, 4, 6, 10, 18], Shot),
        new("laser", [0, 12, 24, 36, 48, 51, 54, 58], Laser),
        new("missile", [0, 6, 24, 48, 66, 74, 80, 92], MissileFalls),
        new("explosion", [0, 2, 4, 7, 12, 18, 28, 44], Explode),
        new("lightning", [0, 1, 2, 4, 6, 9, 13, 20], Lightning),
        new("poison", [0, 8, 20, 40, 60, 90, 120, 150], Poison),
        new("heal-power", [2, 8, 14, 22, 30, 40, 52, 66], HealAndPower),
        new("splash-dizzy", [1, 4, 9, 14, 20, 30, 44, 60], SplashAndDizzy),
        new("vampirism", [1, 4, 9, 14, 20, 30, 44, 60], Vampirism),
        new("coins", [0, 3, 8, 16, 28, 36, 44, 54], Coins),
        new("crate", [0, 1, 3, 6, 11, 18, 32, 60], Crate),
    ];

    /// <summary>
    /// Shared by the four blows that differ only in recipe and move. The strike is posed during
    /// set-up, so the contact point is known when frame 0 plays the effect there.
    /// </summary>
    private static Action<int> Hit(Stage stage, EffectRecipe recipe, string move)
    {
        LookFromTheSide(stage);
        var strike = Strike.Make(stage, move);
        return frame =>
        {
            if (frame != 0) return;
            stage.Play(recipe, strike.Contact);
            strike.Hit();
        };
    }

    private static Action<int> Hurt(Stage stage)
    {
        LookFromTheSide(stage);
        // Names both costumes instead of taking the defaults that Hit relies on.
        var strike = Strike.Make(stage, "jab", BruteCostume.First, LynxCostume.Figure);
        return frame =>
        {
            if (frame != 0) return;
            stage.Play(HitEffects.HeroHurt, strike.Contact);
            strike.Hit();
        };
    }

    private static Action<int> Block(Stage stage)
    {
        LookFromTheSide(stage);
        var strike = Strike.Make(stage, "jab", gap: 0.5f);
        // The victim is put at 0.15 into the block and its speed set to 0, which holds the guard
        // while the sparks fly. The callback therefore plays the effect alone and does not call
        // Hit on the strike.
        strike.Victim.Play("block high", 0.15f);
        strike.Victim.Speed = 0;
        return frame =>
        {
            if (frame == 0) stage.Play(HitEffects.Block, strike.Contact);
        };
    }

    /// <summary>As the player sees it, over the hero's shoulder.</summary>
    private static Action<int> Behind(Stage stage)
    {
        // Two blows share this strip: frames 0 to 9 fill the upper row with the first, frames 40
        // to 50 the lower row with the second. The two extra figures only fill the background.
        stage.Look(new(1.05f, 2.05f, -3.3f), new(0.12f, 1.15f, 1.4f), 48);
        var strike = Strike.Make(stage, "jab");
        stage.Stand(AcrobatCostume.First, -1.9f, 2.6f, 150);
        stage.Stand(BruteCostume.First, 1.8f, 3.4f, -155, "heavy idle");
        return frame =>
        {
            if (frame == 0) Land(HitEffects.Light, isLeft: true);
            // Between the blows the attacker starts the hook and the victim goes back to idling.
            // That leaves 16 frames for the hook to come round before the heavy effect lands on
            // frame 40.
            if (frame == 24)
            {
                strike.Attacker.Play("hook");
                strike.Victim.Play("light idle");
            }

            if (frame == 40) Land(HitEffects.Heavy, isLeft: false);
        };

        // Within this method the local function hides the scene method of the same name. It reads
        // the fist at the moment of the call, since the attacker has moved between the two blows,
        // and sets the effect 5 cm further along z.
        void Land(EffectRecipe recipe, bool isLeft)
        {
            stage.Play(recipe, strike.Attacker.Fist(isLeft) + new Vector3(0, 0, 0.05f));
            strike.Hit();
        }
    }

    private static Action<int> Step(Stage stage)
    {
        LookFromTheSide(stage, 0.8f);
        // The runner starts well before the camera's centre at z 0.75. After the 37 moves up to
        // frame 36 he is at about -0.32, and at frame 63 at about 1.93, so the pictures catch him
        // crossing the view.
        var runner = stage.Enliven(LynxCostume.Figure, new(0, 0, -3.4f)).Require<Animator>();
        runner.Parameters.SetFloat(AnimatorNames.MovementSpeed, 1);
        var wasLeft = false;
        return frame =>
        {
            // 5 metres a second, in steps of a sixtieth. The animator is only told to run; the way
            // forward comes from here.
            runner.Transform.Position += new Vector3(0, 0, 5 / 60f);
            var (left, right) = (runner.Bone(Bone.LeftFoot).Transform.Position, runner.Bone(Bone.RightFoot).Transform.Position);
            // The lower foot counts as the one on the ground. An effect plays only when that
            // changes from one foot to the other, not on each frame of contact, and it points
            // backwards, against the run.
            var isLeft = left.Y < right.Y;
            if (isLeft != wasLeft) stage.Play(FloorEffects.Step, (isLeft ? left : right) with { Y = 0.05f }, -Vector3.UnitZ);
            wasLeft = isLeft;
        };
    }

    private static Action<int> Jump(Stage stage)
    {
        LookFromTheSide(stage, 0.8f);
        // The figure stands at the centre of the side view, and the effect is placed at the same x
        // and z, 5 cm above the floor.
        stage.Stand(LynxCostume.Figure, 0, 0.75f, 35, "air jump");
        return frame =>
        {
            if (frame == 0) stage.Play(FloorEffects.Jump, new(0, 0.05f, 0.75f));
        };
    }

    private static Action<int> Land(Stage stage)
    {
        LookFromTheSide(stage, 0.8f);
        stage.Stand(LynxCostume.Figure, 0, 0.75f, 35, "land");
        return frame =>
        {
            if (frame == 0) stage.Play(FloorEffects.Land, new(0, 0.05f, 0.75f));
        };
    }

    private static Action<int> Dash(Stage stage)
    {
        stage.Look(new(5.2f, 1.5f, 0.45f), new(0, 0.9f, 0.45f));
        var hero = stage.Stand(LynxCostume.Figure, 0, -0.9f, 0, "dash strike", 0.1f);
        hero.Speed = 0.5f;
        // The trail gets its body before it is put on the stage. Its own position does not matter
        // to the set-up, so the default is passed.
        stage.Put(new GhostTrail { Body = hero.Renderer }, default);
        return frame =>
        {
            if (frame == 0) stage.Play(FloorEffects.Dash, new(0, 0.12f, -0.9f), -Vector3.UnitZ);
            // The hero slides 2.2 metres in 11 frames, fast at first and slowing to a stop. At
            // frame 4 the share is 0.36 and the eased share 0.60, which puts him at z 0.41; from
            // frame 11 on he stays at 1.3.
            var share = MathF.Min(1, frame / 11f);
            hero.Transform.Position = new(0, 0, -0.9f + 2.2f * (1 - (1 - share) * (1 - share)));
        };
    }

    private static Action<int> Shock(Stage stage)
    {
        stage.Look(new(6.2f, 3, 0.6f), new(0, 0.35f, 0.6f));
        var brute = stage.Stand(BruteCostume.First, 0, 0.1f, 30, "ground slam");
        // Jumps to the moment of contact, so that frame 0 already has the fist where the slam
        // lands. The callback then takes the fist's place and moves it to 5 cm above the floor.
        brute.Time = brute.ContactOf("ground slam");
        return frame =>
        {
            if (frame == 0) stage.Play(FloorEffects.Shock, brute.Fist() with { Y = 0.05f });
        };
    }

    private static Action<int> HealAndPower(Stage stage)
    {
        stage.Look(new(4.5f, 1.7f, 0.75f), new(0, 1, 0.75f));
        var healed = stage.Stand(LynxCostume.Figure, 0, -0.05f, 75);
        stage.Stand(CometCostume.Figure, 0, 1.65f, 75);
        return frame =>
        {
            if (frame != 0) return;
            // The shape of the healed figure is handed over after Play returns, in the same
            // callback. Power gets none and is placed by position alone, at the second figure.
            stage.Play(BodyEffects.Healing, new(0, 0.65f, -0.05f)).Shape = new BodyShape(healed.Renderer);
            stage.Play(BodyEffects.Power, new(0, 0.65f, 1.65f));
        };
    }

    private static Action<int> SplashAndDizzy(Stage stage)
    {
        stage.Look(new(4.5f, 1.7f, 0.75f), new(0, 1, 0.75f));
        stage.Stand(CometCostume.Figure, 0, -0.05f, 75);
        var stunned = stage.Stand(HoodCostume.First, 0, 1.65f, 75, "stun");
        return frame =>
        {
            if (frame != 0) return;
            stage.Play(BodyEffects.PowerSplash, new(0, 0.05f, -0.05f));
            // The head is read once, on frame 0, and the effect goes 22 cm above it. No home is
            // passed, so the place given is a fixed point.
            stage.Play(BodyEffects.Dizzy, stunned.Head + new Vector3(0, 0.22f, 0));
        };
    }

    private static Action<int> Vampirism(Stage stage)
    {
        LookFromTheSide(stage);
        stage.Stand(LynxCostume.Figure, 0, 0.75f, 75);
        return frame =>
        {
            if (frame == 0) stage.Play(BodyEffects.Vampirism, new(0, 0.65f, 0.75f));
        };
    }

    private static Action<int> Poison(Stage stage)
    {
        stage.Look(new(5.6f, 2.5f, 0.7f), new(0, 0.7f, 0.7f));
        stage.Stand(LynxCostume.Figure, 0, 0.7f, 70);
        return frame =>
        {
            if (frame != 0) return;
            // Two recipes make up this scene: the pool just above the floor and the cloud at 45 cm
            // over the same spot. The strip follows them for 150 frames, or 2.5 seconds.
            stage.Play(BodyEffects.PoisonPool, new(0, 0.05f, 0.7f));
            stage.Play(BodyEffects.PoisonCloud, new(0, 0.45f, 0.7f));
        };
    }

    /// <summary>
    /// The camera stands 3.9 metres out along x and level with its target in z, so the z axis,
    /// along which figures face each other and run, lies across the picture. A smaller height tilts
    /// the view down towards floor effects. Scenes using it should centre their action near z 0.75.
    /// </summary>
    private static void LookFromTheSide(Stage stage, float height = 1) => stage.Look(new(3.9f, 1.35f, 0.75f), new(0, height, 0.75f));
}
