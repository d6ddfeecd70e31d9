namespace Arena.Game.Skills.Usage;

/// <summary>
/// The order in which a hero tries the skills of a family. Each group starts shuffled; after a use its last one comes to the front.
/// </summary>
internal sealed class SkillRotation
{
    private readonly SkillUsageSequence _sequence;
    private readonly List<List<ActiveSkillModel>> _groups = [];
    private readonly List<ActiveSkillModel> _order = [];

    public SkillRotation(SkillUsageSequence sequence, RandomSource random)
    {
        _sequence = sequence;
        foreach (var group in sequence.RandomSequence)
        {
            var shuffled = new List<ActiveSkillModel>(group.Sequence);
            random.Shuffle(shuffled);
            _groups.Add(shuffled);
        }

        Arrange();
    }

    /// <summary>A skill may stand here more than once.</summary>
    public IReadOnlyList<ActiveSkillModel> Order => _order;

    public void SkillExecuted(ActiveSkillModel model)
    {
        if (_groups.Find(group => group.Contains(model)) is not { } used) return;
        used.MoveForward(1);
        Arrange();
    }

    private void Arrange()
    {
        _order.Clear();
        foreach (var group in _groups) _order.AddRange(group);
        _order.AddRange(_sequence.Sequence);
    }
}
