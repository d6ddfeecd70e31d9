/*
 * Gives a bone's current position; the bone itself is looked up once, at construction.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

public sealed class UnitPositionProvider(IUnit unit, Bone bone) : IPositionProvider
{
    private readonly Transform _bone = unit.Animator.GetBone(bone);

    public Vector3 Position => _bone.Position;
}
