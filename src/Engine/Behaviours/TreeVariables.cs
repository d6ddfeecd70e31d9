namespace Arena.Engine.Behaviours;

/// <summary>The variables of one tree by name. A variable is created when it is first asked for, by the tree or from outside.</summary>
public sealed class TreeVariables
{
    private readonly Dictionary<string, TreeVariable> _variables = [];

    /// <summary>Adds a variable of a class of its own. To be called before anything asks for the name.</summary>
    public TVariable Declare<TVariable>(string name, TVariable variable) where TVariable : TreeVariable
    {
        _variables.Add(name, variable);
        return variable;
    }

    public TreeVariable<T> Get<T>(string name, T initial = default!)
    {
        if (!_variables.TryGetValue(name, out var variable)) _variables[name] = variable = new TreeVariable<T>(initial);
        return variable as TreeVariable<T>
            ?? throw new InvalidOperationException($"The variable '{name}' is a {variable.ValueType.Name}, not a {typeof(T).Name}.");
    }
}
