namespace Arena.Game.Units.Conditions;

/// <summary>All of them, in their order, up to the first that fails. None at all passes.</summary>
public abstract class AndCondition<TCondition, TSubject>(TCondition[] conditions) : ICondition<TSubject>
    where TCondition : ICondition<TSubject>
    where TSubject : allows ref struct
{
    public bool IsPassed(TSubject subject)
    {
        foreach (var condition in conditions)
            if (!condition.IsPassed(subject))
                return false;
        return true;
    }
}
