namespace Arena.Game.Skills.Usage;

/// <summary>Whose turn it is in each group of skills. A battle goes on where the last one ended.</summary>
public sealed class SkillRotations(World world)
{
    private readonly Dictionary<SkillUsageSequence, SkillRotation> _rotations = new(ReferenceEqualityComparer.Instance);

    internal SkillRotation Of(SkillUsageSequence sequence)
    {
        if (!_rotations.TryGetValue(sequence, out var rotation)) _rotations[sequence] = rotation = new(sequence, world.Random);
        return rotation;
    }
}
