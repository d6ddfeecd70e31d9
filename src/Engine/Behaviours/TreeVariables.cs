namespace Arena.Engine.Behaviours;

/// <summary>The variables of one tree by name. Whoever asks first, the tree or somebody outside, makes a variable.</summary>
public sealed class TreeVariables
{
    private readonly Dictionary<string, TreeVariable> _variables = [];

    public TreeVariable<T> Get<T>(string name, T initial = default!)
    {
        if (!_variables.TryGetValue(name, out var variable)) _variables[name] = variable = new TreeVariable<T>(initial);
        return variable as TreeVariable<T>
            ?? throw new InvalidOperationException($"The variable '{name}' is a {variable.ValueType.Name}, not a {typeof(T).Name}.");
    }
}
