/*
 * Turns the shared clips into those of one figure. The controller asks Play for a clip by name,
 * Get takes it from the cache or adapts the library's clip pose by pose, and Carry does the same
 * job for the poses of steps. In both, the arms are settled first and the weapon's wrist last,
 * because Hold works it out from the finished forearm.
 */
using static Arena.Engine.Animation.Channel;

namespace Arena.Content.Moves;

/// <summary>
/// All moves as one figure does them: he leaves from and returns to his own stance, and his weapon points where it should.
/// Each is written when it is first played; figures of a kind share them.
/// </summary>
public sealed class FigureMoves
{
    private readonly FigureManner _manner;
    private readonly Pose _stance;
    private readonly Rig _rig;
    private readonly Dictionary<string, Clip> _clips = [];

    public FigureMoves(FigureManner manner)
    {
        _manner = manner;
        _stance = Planted(manner.Stance);
        Skeleton = new(manner.Proportions);
        _rig = new(Skeleton);
        Controller = new(Play, MoveTable.All)
        {
            Styles = [.. WalkStyles.All.Select(style => style.Guarding(_stance))],
            Fall = Move.FallLoop,
            Carry = manner.Weapon is null ? null : Carry,
        };
    }

    public Skeleton Skeleton { get; }
    public AnimatorController Controller { get; }

    /// <summary>
    /// Sounds and streaks are added after Adapt, so they are given the figure's own poses.
    /// </summary>
    public Clip Get(string name) => _clips.TryGetValue(name, out var clip)
        ? clip
        : _clips[name] = MoveStreaks.AddTo(MoveSounds.AddTo(Adapt(MoveLibrary.Get(name)), isArmed: _manner.Weapon is not null));

    /// <summary>
    /// The name is swapped before the cache is asked, so Get itself still gives the move under its
    /// own name.
    /// </summary>
    private Clip Play(string name) => Get(_manner.RecoversQuickly ? QuickRecovery.InPlaceOf(name) : name);

    private Clip Adapt(Clip clip)
    {
        // Only key poses can be rewritten one by one; other tracks stay as they are.
        if (clip.Track is not KeyTrack track) return clip;
        var guard = MoveLibrary.GuardOf(clip.Name);
        var isIdle = MoveTable.IsIdle(clip.Name);
        var isAboutWeapons = MoveLibrary.FamilyOf(clip.Name) == WeaponMoves.Name;
        return clip with { Track = track.Posed(pose => Adapt(pose, guard, isIdle, isAboutWeapons)) };
    }

    private Pose Adapt(Pose pose, Pose guard, bool isIdle, bool isAboutWeapons)
    {
        // The hands must equal the guard's exactly. A pose that moves either hand a little counts
        // as action and keeps its own arms.
        var isGuarded = isIdle || (pose[LeftHand] == guard[LeftHand] && pose[RightHand] == guard[RightHand]);
        var own = pose.Copy();
        if (isGuarded) StandAsHeDoes(own, guard);
        else if (_manner.HasShield && !isAboutWeapons) KeepShieldUp(own);
        if (_manner.Weapon is { } weapon) own[RightWrist] = Hold(own, weapon, isGuarded, isAboutWeapons);
        return own;
    }

    private void StandAsHeDoes(Pose pose, Pose guard)
    {
        // Adds the difference between the stances, so a dip stays a dip: guard 0.9, pose 0.8 and
        // stance 0.95 give 0.85. It stops before Tip, which leaves a full turn of 360 intact.
        for (var channel = Hips; channel < Tip; channel++) pose[channel] += _stance[channel] - guard[channel];
    }

    /// <summary>The shield faces where the elbow points. Blows of the left hand become thrusts with it.</summary>
    private void KeepShieldUp(Pose pose)
    {
        if (pose[LeftHand].Z > 0.85f)
        {
            pose[LeftHand] = new(0.34f, -0.02f, 0.76f);
            pose[LeftElbow] = new(-1, -0.1f, 0.7f);
            return;
        }

        // The shield follows half of the body's turn: 40° away from the stance swings it by 20°.
        var turn = Facing(pose) - Facing(_stance);
        var half = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(turn / 2));
        pose[LeftHand] = Vector3.Transform(_stance[LeftHand], half);
        pose[LeftElbow] = Vector3.Transform(_stance[LeftElbow], half);
    }

    private static float Facing(Pose pose) => pose[HipsTurn].Y + pose[ChestTurn].Y;

    /// <summary>For steps, whose poses are computed.</summary>
    private void Carry(Pose pose)
    {
        var weapon = _manner.Weapon!;
        // The loop needs the hands and elbows to be neighbours in Channel. Unlike Adapt, this
        // writes into the pose it is given.
        if (weapon.IsTwoHanded)
            for (var channel = LeftHand; channel <= RightElbow; channel++)
                pose[channel] = _stance[channel];
        pose[RightWrist] = Hold(pose, weapon, weapon.IsTwoHanded, isAboutWeapons: false);
    }

    private Vector3 Hold(Pose pose, WeaponHold weapon, bool isReady, bool isAboutWeapons)
    {
        // The rig is shared, so it is solved for this pose before the forearm is read.
        _rig.Solve(pose, Matrix4x4.Identity, default, 0);
        var forearm = _rig.Rotation(Bone.RightForearm);
        if (weapon.IsGun && isAboutWeapons) return Wrist.Pointing(forearm, Vector3.UnitZ, Vector3.UnitY);
        var (forward, up) = weapon.Direction(Vector3.Transform(Skeleton.RightArmDirection, forearm), isReady);
        return Wrist.Pointing(forearm, forward, up);
    }

    /// <summary>A foot on its toes is written flat on the floor and turned about its ball.</summary>
    private static Pose Planted(Pose stance)
    {
        // Copied first, since figures may share a stance.
        var planted = stance.Copy();
        planted[LeftFoot] *= new Vector3(1, 0, 1);
        planted[RightFoot] *= new Vector3(1, 0, 1);
        return planted;
    }
}
