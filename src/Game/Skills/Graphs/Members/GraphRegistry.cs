/*
 * Holds the fixed lists of what graph text can reach by reflection: types whose members can be
 * used, methods that can be called and components that can be created. TypeMembers turns the first
 * two lists into lookup tables for each type it meets, and AddComponentTaskNode resolves names
 * through FindComponent.
 */
using Arena.Engine.Effects;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Motion;
using Arena.Game.Skills.States;
using Arena.Game.Units.Health;

namespace Arena.Game.Skills.Graphs.Members;

/// <summary>What a name in a graph can select, and nothing else. Extend a list when a graph needs more.</summary>
public static class GraphRegistry
{
    /// <summary>Field routes go through the public fields and properties of these.</summary>
    public static readonly IReadOnlyList<Type> DataTypes =
    [
        typeof(IUnit), typeof(IUnitBody), typeof(IUnitState), typeof(HealthSystem), typeof(Transform), typeof(Vector2), typeof(Vector3),
        typeof(DamageObject), typeof(DamageData), typeof(ComboModel), typeof(DashConfig), typeof(FloorMarker), typeof(ICollection),
        typeof(AbstractPoolableElement),
    ];

    /// <summary>
    /// TypeMembers finds each method by name alone among the owner's public methods, so an
    /// overloaded name would make GetMethod throw. When an object fits several owners, the earlier
    /// entry wins a shared name.
    /// </summary>
    public static readonly IReadOnlyList<(Type Owner, string Name)> Methods =
    [
        (typeof(IUnitAnimator), nameof(IUnitAnimator.InterruptToIdle)),
        (typeof(IUnitAnimator), nameof(IUnitAnimator.ShowDustEffectLand)),
        (typeof(IUnitAnimator), nameof(IUnitAnimator.ShowEffect)),
        (typeof(IUnitBody), nameof(IUnitBody.ForceMoveTo)),
        (typeof(Transform), nameof(Transform.LookAt)),
        (typeof(SceneObject), nameof(SceneObject.SetActive)),
        (typeof(List<IUnit>), nameof(List<>.Add)),
        (typeof(List<IUnit>), nameof(List<>.RemoveAt)),
    ];

    private static readonly Type[] Components = [typeof(FloorMarker), typeof(Ribbon), typeof(ThrowController)];

    /// <summary>
    /// Compares the whole name, namespace included and case sensitive. A null or unlisted name
    /// gives null.
    /// </summary>
    public static Type? FindComponent(string? fullName) => Array.Find(Components, component => component.FullName == fullName);
}
