namespace Arena.Game.Units.Conditions;

/// <summary>Any of them, in their order, up to the first that passes. None at all fails.</summary>
public abstract class OrCondition<TCondition, TSubject>(TCondition[] conditions) : ICondition<TSubject>
    where TCondition : ICondition<TSubject>
    where TSubject : allows ref struct
{
    public bool IsPassed(TSubject subject)
    {
        foreach (var condition in conditions)
            if (condition.IsPassed(subject))
                return true;
        return false;
    }
}
