/*
 * Resolves the component type and the method through EnemyMethods, so only listed components and
 * marked methods can be called. A name that leads nowhere logs a warning and fails the task.
 * Otherwise the task succeeds whatever the method returns, even false; a tree that needs the
 * answer reads it from StoreResult.
 */
namespace Arena.Game.Levels.Behaviour;

/// <summary>Calls a method of one of the enemy's components by name.</summary>
/// <param name="targetSceneObject">The enemy.</param>
/// <param name="componentName">The component's type.</param>
/// <param name="methodName">Its parameters have exactly the types of the values.</param>
/// <param name="parameters">The arguments.</param>
public sealed class EnemyInvokeMethod(
    TreeVariable<EnemyController> targetSceneObject, string componentName, string methodName, params TreeVariable[] parameters) : TreeTask
{
    /// <summary>Receives the return value.</summary>
    public TreeVariable? StoreResult { get; set; }

    public override void OnReset() =>
        (targetSceneObject, componentName, methodName, parameters, StoreResult) = (new SharedEnemyController(), "", "", [], null);

    protected override TreeStatus OnUpdate()
    {
        if (EnemyMethods.FindComponent(componentName) is not { } type) return Fail("Unable to invoke - type is null");
        if (FindComponent(type) is not { } component) return Fail($"Unable to invoke method with component {componentName}");
        // The variables' declared types pick the overload, not the values they hold now.
        if (EnemyMethods.Find(type, methodName, Array.ConvertAll(parameters, parameter => parameter.ValueType)) is not { } method)
            return Fail($"Unable to invoke method {methodName} on component {componentName}");
        // An exception inside the method arrives wrapped in a TargetInvocationException and is not
        // caught here. A void method gives null.
        var result = method.Invoke(component, Array.ConvertAll(parameters, parameter => parameter.AnyValue));
        if (StoreResult is not null) StoreResult.AnyValue = result;
        return TreeStatus.Success;
    }

    private Component? FindComponent(Type type)
    {
        // Takes the first match in the order of the components; a derived type matches too.
        foreach (var component in targetSceneObject.Value.Object.Components)
            if (type.IsInstanceOfType(component))
                return component;
        return null;
    }

    private TreeStatus Fail(string reason)
    {
        World.Logger.Warning(reason);
        return TreeStatus.Failure;
    }
}
