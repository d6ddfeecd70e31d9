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
        if (used[0] == model)
        {
            used.MoveForward(1);
        }
        else
        {
            // Those before it could not start. They keep their turn.
            used.Remove(model);
            used.Add(model);
        }

        Arrange();
    }

    /// <summary>The same skills. Those that take turns share their places in the order in which it is their turn.</summary>
    public IReadOnlyList<ActiveSkillModel> InTurn(IReadOnlyList<ActiveSkillModel> models)
    {
        if (_groups.Count == 0) return models;
        var order = new List<ActiveSkillModel>(models);
        foreach (var group in _groups)
        {
            var (inTurn, next) = (group.FindAll(models.Contains), 0);
            for (var i = 0; i < order.Count; i++)
                if (inTurn.Contains(order[i]))
                    order[i] = inTurn[next++ % inTurn.Count];
        }

        return order;
    }

    private void Arrange()
    {
        _order.Clear();
        foreach (var group in _groups) _order.AddRange(group);
        _order.AddRange(_sequence.Sequence);
    }
}
