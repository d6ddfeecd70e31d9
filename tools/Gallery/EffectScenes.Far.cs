/*
 * Sets up the scenes of effects that cross the room, such as webs, bullets, missiles and coins.
 * Each scene method places camera and figures at once and returns an action that is called with
 * the frame number and drives the effect. Objects that live through several frames are held in
 * variables captured by that action. Events hang on exact frame numbers, so the frames must come
 * one by one and in order, starting from 0.
 */
using Arena.Content.Enemies.Costumes;
using Arena.Engine.Effects;

namespace Arena.Gallery;

/// <summary>Effects that reach through the room: webs, shots, loot.</summary>
internal static partial class EffectScenes
{
    private static Action<int> Ribbons(Stage stage)
    {
        stage.Look(new(4.6f, 1.5f, 0.9f), new(0, 1.05f, 0.9f));
        var puncher = stage.Stand(LynxCostume.Figure, 0, -0.25f, 0, "hook", 0.03f);
        var kicker = stage.Stand(AcrobatCostume.First, 0, 1.35f, 0, "high kick");
        var fist = puncher.Follow(Bone.RightHand).Add<Ribbon>();
        var foot = kicker.Follow(Bone.RightFoot).Add<Ribbon>(ribbon => ribbon.Look = new() { Width = 0.19f });
        return frame =>
        {
            // Both bounds are left out: the fist draws in frames 10 to 16, the foot in 10 to 15.
            fist.IsMoving = frame is > 9 and < 17;
            foot.IsMoving = frame is > 9 and < 16;
        };
    }

    private static Action<int> WebLine(Stage stage)
    {
        stage.Look(new(4.6f, 1.35f, 0.9f), new(0, 1, 0.9f));
        var hero = stage.Stand(LynxCostume.Figure, 0, -0.75f, 0, "web shoot", 0.2f);
        // The hero holds the shooting pose; the enemy moves on, so the web's end is worked out
        // anew in each frame.
        hero.Speed = 0;
        var enemy = stage.Stand(HoodCostume.Second, 0, 2.35f, 180);
        var line = stage.Make<LineDrawer>(default, web =>
        {
            web.Look = WebEffects.Cord;
            web.StartWidth = web.EndWidth = 0.026f;
        });
        return frame =>
        {
            // A little in front of the chest, on the side the web comes from.
            var target = enemy.Chest - new Vector3(0, 0, 0.14f);
            ShapeWeb(line, hero.Fist(), target, frame);
            // The web arrives in this frame, when its reach in ShapeWeb becomes 1, so splat and
            // reaction start together.
            if (frame != 5) return;
            stage.Play(WebEffects.Splat, target);
            enemy.Play("hit high", 0.016f);
        };
    }

    /// <summary>Shoots out in waves, snaps tight, and falls.</summary>
    private static void ShapeWeb(LineDrawer line, Vector3 from, Vector3 to, int frame)
    {
        // Grows from 0 to 1 over the first five frames; at frame 2 the web has covered 0.4 of the
        // way.
        var reach = MathF.Min(1, frame / 5f);
        // Stays 0 up to frame 27 and reaches 1 at frame 40, when the web has faded out completely.
        var loose = Math.Clamp((frame - 27) / 13f, 0, 1);
        // Full waves in flight, then they die down. At frame 5 the exponent is 0, so there is no
        // jump; by frame 8 about a third is left, 0.05.
        var wave = 0.15f * (reach < 1 ? 1 : MathF.Exp(-(frame - 5) * 0.37f));
        // Set before the points are written, as the loop and the shares below go by it.
        line.PointCount = 20;
        line.Color = Engine.Maths.Color.White.WithAlpha(1 - loose);
        for (var i = 0; i < line.PointCount; i++)
        {
            var share = i / (line.PointCount - 1f);
            // The second sine is 0 at both ends, which holds the web to hand and target while its
            // middle swings. Subtracting the frame makes the waves run along it.
            var swing = wave * MathF.Sin(share * 15 - frame) * MathF.Sin(share * MathF.PI) * reach;
            // The hand's end drops by up to 1 as the web comes loose, while the end at the enemy
            // stays where it is.
            line[i] = Vector3.Lerp(from, to, share * reach) + new Vector3(0, swing - loose * (1 - share), 0);
        }
    }

    private static Action<int> Cocoons(Stage stage)
    {
        stage.Look(new(3.7f, 1.3f, 0.75f), new(0, 1, 0.75f));
        var (hood, brute) = (Wrap(HoodCostume.First, 0.1f, 110), Wrap(BruteCostume.First, 1.5f, 70));
        return frame =>
        {
            // Opaque up to frame 60, half gone at 71, invisible from 82.
            var opacity = 1 - Math.Clamp((frame - 60) / 22f, 0, 1);
            hood.Material.Set("_Opacity", opacity);
            brute.Material.Set("_Opacity", opacity);
        };

        Cocoon Wrap(FigureSpec figure, float z, float bearing)
        {
            // The cocoon is built around the posed victim's renderer and faces the same way, so
            // the victim has to stand first.
            var victim = stage.Stand(figure, 0, z, bearing, "cocooned", 0.3f);
            return stage.Put(new Cocoon { Body = victim.Renderer }, default, victim.Transform.Forward);
        }
    }

    private static Action<int> Shot(Stage stage)
    {
        LookAlongShot(stage);
        var gunman = stage.Stand(GunmanCostume.First, 0, -1, 0, "gun aim", 0.4f);
        gunman.Speed = 0;
        var hero = stage.Stand(LynxCostume.Figure, 0, 3, 180);
        // Worked out once, which is enough because the gunman is frozen.
        var muzzle = gunman.Fist() + new Vector3(0, 0.05f, 0.2f);
        // Made in frame 0; an action that began with a later frame would fail on the null below.
        FlyingStroke? bullet = null;
        return frame =>
        {
            if (frame == 0)
            {
                stage.Play(ShotEffects.Muzzle, muzzle);
                bullet = stage.Make<FlyingStroke>(muzzle, stroke => stroke.Look = ShotEffects.Bullet);
            }

            // Flies 0.77 a frame and stops at 3.4: frame 4 is at 3.08, and frame 5 would be at
            // 3.85 but is held back. In that frame the bullet goes off and the hit plays just
            // before the hero.
            bullet!.Transform.Position = muzzle + new Vector3(0, 0, MathF.Min(frame * 0.77f, 3.4f));
            if (frame != 5) return;
            bullet.Object.SetActive(false);
            stage.Play(HitEffects.Light, new(0, muzzle.Y, 2.75f));
            hero.Play("hit high", 0.04f);
        };
    }

    private static Action<int> Laser(Stage stage)
    {
        LookAlongShot(stage);
        var gunman = stage.Stand(GunmanCostume.First, 0, -1, 0, "gun aim", 0.4f);
        gunman.Speed = 0;
        var hero = stage.Stand(LynxCostume.Figure, 0, 3, 180);
        var line = stage.Make<LineDrawer>(default, laser =>
        {
            laser.Look = ShotEffects.Laser;
            laser.StartWidth = laser.EndWidth = 0.012f;
        });
        var mark = stage.Make<AimMark>(default, end =>
        {
            end.Line = line;
            // The mark charges for 58 frames of a sixtieth of a second.
            end.ChargeTime = 58 / 60f;
        });
        // The hero is not frozen, so beam and mark are set to the chest again in each frame.
        return _ =>
        {
            line.SetPoints(gunman.Fist() + new Vector3(0, 0.05f, 0.2f), hero.Chest);
            mark.Transform.Position = hero.Chest;
        };
    }

    private static Action<int> MissileFalls(Stage stage)
    {
        stage.Look(new(7.4f, 3.4f, -0.2f), new(0, 0.8f, 0.8f));
        stage.Stand(LynxCostume.Figure, 0.2f, 1.9f, 150);
        var target = new Vector3(0, 0.2f, 0.3f);
        // The marker fills in 75 frames, the same count as the countdown below; change both
        // together.
        var marker = stage.Make<FloorMarker>(target, marker => marker.FillTime = 75 / 60f);
        FlyingStroke? missile = null;
        return frame =>
        {
            // Frames left until the impact. The missile appears at frame 55, falls through frames
            // 56 to 74 and explodes at 75.
            var left = 75 - frame;
            if (left == 20)
                missile = stage.Make<FlyingStroke>(target + new Vector3(2, 8, 1.2f), stroke => stroke.Look = ShotEffects.Missile);
            // The offset shrinks evenly to nothing: with 10 frames left it is half, (1, 4, 0.6).
            // The frame that makes the missile already puts it at the full offset.
            if (left is > 0 and < 20) missile!.Transform.Position = target + new Vector3(2, 8, 1.2f) * (left / 20f);
            if (left != 0) return;
            missile!.Object.SetActive(false);
            marker.Object.SetActive(false);
            stage.Play(ShotEffects.Explosion, target);
        };
    }

    private static Action<int> Explode(Stage stage)
    {
        stage.Look(new(7.4f, 2.4f, 0.2f), new(0, 1, 0.6f));
        stage.Stand(HoodCostume.First, 0.2f, 2.3f, 180, "hit high", 0.03f);
        return frame =>
        {
            if (frame == 0) stage.Play(ShotEffects.Explosion, new(0, 0.45f, 0.2f));
        };
    }

    private static Action<int> Lightning(Stage stage)
    {
        stage.Look(new(7.4f, 2.4f, 0.2f), new(0, 1.3f, 0.6f));
        stage.Stand(LynxCostume.Figure, -1.6f, -0.4f, 0);
        return frame =>
        {
            if (frame == 0) stage.Play(StormEffects.Lightning, new(0, 0, 1.2f));
        };
    }

    private static Action<int> Coins(Stage stage)
    {
        stage.Look(new(5.2f, 1.9f, 0.9f), new(0, 0.8f, 0.9f));
        var hero = stage.Stand(LynxCostume.Figure, 0, -0.6f, 0);
        stage.Stand(HoodCostume.First, 0, 2, 180, "death back", 0.15f);
        // A transform that follows the bone, not a fixed point, so the coins' goal moves with the
        // hero.
        var chest = hero.Follow(Bone.UpperChest).Transform;
        return frame =>
        {
            if (frame == 0) stage.Play(LootEffects.Coins, new(0, 1.1f, 1.7f), home: chest);
        };
    }

    private static Action<int> Crate(Stage stage)
    {
        LookFromTheSide(stage, 0.8f);
        stage.Stand(LynxCostume.Figure, 0, -0.45f, 0, "high kick", 0.22f);
        var crate = ArenaTemplate.Whole(Wares.Crate).Build(stage.World);
        crate.Transform.Position = new(0, 0, 0.95f);
        crate.SetActive(true);
        return frame =>
        {
            // Frame 0 still shows the whole crate; in frame 1 its pieces take its place.
            if (frame != 1) return;
            crate.Destroy();
            stage.Play(LootEffects.Crate, new(0, 0.5f, 0.85f), new(0, 0.25f, 0.97f));
        };
    }

    /// <summary>
    /// Eye and target share the same depth, so the line of fire runs straight across the picture.
    /// </summary>
    private static void LookAlongShot(Stage stage) => stage.Look(new(5.6f, 1.35f, 1.1f), new(0, 1.05f, 1.1f));
}
