namespace Arena.Game.Skills.Passive;

/// <summary>What is added counts before what is multiplied.</summary>
public sealed class SetStatsPassiveSkill : AbstractPassiveSkill
{
    private readonly List<UpdateStatsDecorator> _incrementedDecorators = [];
    private readonly List<UpdateStatsDecorator> _multiplicatedDecorators = [];

    public SetStatsPassiveSkill(IUnit unit, SetStatsModel model) : base(unit, model)
    {
        foreach (var operation in model.Stats)
        {
            var decorators = operation.Operation == StatOperation.Multiplie ? _multiplicatedDecorators : _incrementedDecorators;
            decorators.Add(new(operation));
        }
    }

    protected override void EnableOnUnit()
    {
        foreach (var decorator in _incrementedDecorators) Unit.Stats.AddFirstModificator(decorator);
        foreach (var decorator in _multiplicatedDecorators) Unit.Stats.AddLastModificator(decorator);
    }

    protected override void DisableOnUnit()
    {
        foreach (var decorator in _incrementedDecorators) Unit.Stats.RemoveModificator(decorator);
        foreach (var decorator in _multiplicatedDecorators) Unit.Stats.RemoveModificator(decorator);
    }
}
