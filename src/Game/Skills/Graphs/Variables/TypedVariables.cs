/*
 * Gives each kind of value that a graph or node can hold its own sealed class over
 * GenericSharedVariable, which receives the starting value through the primary constructor. The
 * parameterless constructor passes default to that same primary constructor, so both ways of
 * creating a variable share one path. Where an implicit operator exists, assigning a plain value
 * builds a new variable rather than changing the present one, so a Name or IsShared set on the old
 * object does not carry over. Types without an operator have to be constructed explicitly.
 */
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Heroes.Combo;
using Arena.Game.Skills.Search;
using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Graphs.Variables;

// Those that authors fill in convert from their value, so that a node's setting reads `Duration = 0.5f`.

public sealed class AnimationTriggerSharedVariable(AnimatorTriggerInfo? value) : GenericSharedVariable<AnimatorTriggerInfo>(value)
{
    /// <summary>
    /// Starts at null, not at AnimatorTriggerInfo.None, which the skill models use as their
    /// default.
    /// </summary>
    public AnimationTriggerSharedVariable() : this(default) { }

    public static implicit operator AnimationTriggerSharedVariable(AnimatorTriggerInfo value) => new(value);
}

public sealed class BoneSharedVariable(Bone value) : GenericSharedVariable<Bone>(value)
{
    public BoneSharedVariable() : this(default) { }

    public static implicit operator BoneSharedVariable(Bone value) => new(value);
}

public sealed class BoolSharedVariable(bool value) : GenericSharedVariable<bool>(value)
{
    public BoolSharedVariable() : this(default) { }

    /// <summary>
    /// The conversion goes one way: a bool becomes a variable, but a variable cannot stand as a
    /// condition until its value is read.
    /// </summary>
    public static implicit operator BoolSharedVariable(bool value) => new(value);
}

public sealed class ButtonStateSharedVariable(ButtonState value) : GenericSharedVariable<ButtonState>(value)
{
    /// <summary>
    /// The default of an enum is its member with value 0, whichever name that has.
    /// </summary>
    public ButtonStateSharedVariable() : this(default) { }

    public static implicit operator ButtonStateSharedVariable(ButtonState value) => new(value);
}

public sealed class ComboListSharedVariable(List<ComboModel>? value) : GenericSharedVariable<List<ComboModel>>(value)
{
    /// <summary>
    /// Starts with a null list, not an empty one, so a list has to be set before anything is added
    /// to it.
    /// </summary>
    public ComboListSharedVariable() : this(default) { }
}

public sealed class ComboSharedVariable(ComboModel? value) : GenericSharedVariable<ComboModel>(value)
{
    public ComboSharedVariable() : this(default) { }

    public static implicit operator ComboSharedVariable(ComboModel value) => new(value);
}

public sealed class ComponentSharedVariable(Component? value) : GenericSharedVariable<Component>(value)
{
    public ComponentSharedVariable() : this(default) { }
}

public sealed class CurveSharedVariable(Curve? value) : GenericSharedVariable<Curve>(value)
{
    public CurveSharedVariable() : this(default) { }

    public static implicit operator CurveSharedVariable(Curve value) => new(value);
}

public sealed class DamageAttributeSharedVariable(DamageAttribute value) : GenericSharedVariable<DamageAttribute>(value)
{
    public DamageAttributeSharedVariable() : this(default) { }

    public static implicit operator DamageAttributeSharedVariable(DamageAttribute value) => new(value);
}

public sealed class DamageSharedVariable(DamageObject? value) : GenericSharedVariable<DamageObject>(value)
{
    public DamageSharedVariable() : this(default) { }

    /// <summary>
    /// The operator hands over the reference and makes no copy of the damage object. Code that
    /// changes damage in place needs a variable from DeepClone to leave the source alone.
    /// </summary>
    public static implicit operator DamageSharedVariable(DamageObject value) => new(value);
}

public sealed class DashConfigListSharedVariable(List<DashConfig>? value) : GenericSharedVariable<List<DashConfig>>(value)
{
    public DashConfigListSharedVariable() : this(default) { }
}

public sealed class DashConfigSharedVariable(DashConfig? value) : GenericSharedVariable<DashConfig>(value)
{
    public DashConfigSharedVariable() : this(default) { }

    public static implicit operator DashConfigSharedVariable(DashConfig value) => new(value);
}

public sealed class EffectPresetSharedVariable(EffectPreset? value) : GenericSharedVariable<EffectPreset>(value)
{
    public EffectPresetSharedVariable() : this(default) { }

    public static implicit operator EffectPresetSharedVariable(EffectPreset value) => new(value);
}

public sealed class FloatSharedVariable(float value) : GenericSharedVariable<float>(value)
{
    public FloatSharedVariable() : this(default) { }

    /// <summary>
    /// An int is accepted too, because C# widens it first: `Duration = 1` becomes 1f and then a
    /// variable holding 1f.
    /// </summary>
    public static implicit operator FloatSharedVariable(float value) => new(value);
}

public sealed class IntSharedVariable(int value) : GenericSharedVariable<int>(value)
{
    public IntSharedVariable() : this(default) { }

    /// <summary>
    /// A float does not fit here without a cast, since C# has no implicit conversion from float to
    /// int.
    /// </summary>
    public static implicit operator IntSharedVariable(int value) => new(value);
}

/// <summary>
/// Has no operator because C# forbids user-defined conversions from object, the base of every
/// class. Call the constructor with the value instead.
/// </summary>
public sealed class ObjectSharedVariable(object? value) : GenericSharedVariable<object>(value)
{
    public ObjectSharedVariable() : this(default) { }
}

public sealed class PoolableEffectSharedVariable(AbstractPoolableElement? value) : GenericSharedVariable<AbstractPoolableElement>(value)
{
    public PoolableEffectSharedVariable() : this(default) { }
}

public sealed class QuaternionSharedVariable(Quaternion value) : GenericSharedVariable<Quaternion>(value)
{
    /// <summary>
    /// default zeroes the components, which is not the identity rotation (0, 0, 0, 1). Set a value
    /// before using it to rotate anything.
    /// </summary>
    public QuaternionSharedVariable() : this(default) { }
}

public sealed class SearchUnitConfigSharedVariable(SearchUnitConfig? value) : GenericSharedVariable<SearchUnitConfig>(value)
{
    public SearchUnitConfigSharedVariable() : this(default) { }

    public static implicit operator SearchUnitConfigSharedVariable(SearchUnitConfig value) => new(value);
}

public sealed class SoundSharedVariable(SoundKey value) : GenericSharedVariable<SoundKey>(value)
{
    public SoundSharedVariable() : this(default) { }
}

public sealed class StringSharedVariable(string? value) : GenericSharedVariable<string>(value)
{
    /// <summary>
    /// Starts at null rather than at an empty string, so readers have to allow for both.
    /// </summary>
    public StringSharedVariable() : this(default) { }

    public static implicit operator StringSharedVariable(string value) => new(value);
}

public sealed class TransformSharedVariable(Transform? value) : GenericSharedVariable<Transform>(value)
{
    public TransformSharedVariable() : this(default) { }
}

public sealed class UnitAttributeSharedVariable(UnitAttribute value) : GenericSharedVariable<UnitAttribute>(value)
{
    public UnitAttributeSharedVariable() : this(default) { }

    public static implicit operator UnitAttributeSharedVariable(UnitAttribute value) => new(value);
}

public sealed class UnitListSharedVariable(List<IUnit>? value) : GenericSharedVariable<List<IUnit>>(value)
{
    /// <summary>
    /// Null until a list is set; a search that found nobody can be told apart from it by storing an
    /// empty list.
    /// </summary>
    public UnitListSharedVariable() : this(default) { }
}

public sealed class UnitSharedVariable(IUnit? value) : GenericSharedVariable<IUnit>(value)
{
    public UnitSharedVariable() : this(default) { }

    /// <summary>
    /// Takes AbstractUnit because C# forbids user-defined conversions from an interface. A value
    /// whose static type is IUnit needs `new UnitSharedVariable(unit)`.
    /// </summary>
    public static implicit operator UnitSharedVariable(AbstractUnit value) => new(value);
}

public sealed class Vector2SharedVariable(Vector2 value) : GenericSharedVariable<Vector2>(value)
{
    public Vector2SharedVariable() : this(default) { }

    public static implicit operator Vector2SharedVariable(Vector2 value) => new(value);
}

public sealed class Vector3SharedVariable(Vector3 value) : GenericSharedVariable<Vector3>(value)
{
    /// <summary>
    /// Starts at the zero vector, which cannot be told apart from a position or offset deliberately
    /// set to (0, 0, 0).
    /// </summary>
    public Vector3SharedVariable() : this(default) { }

    public static implicit operator Vector3SharedVariable(Vector3 value) => new(value);
}

public sealed class WeaponPresetSharedVariable(WeaponPreset? value) : GenericSharedVariable<WeaponPreset>(value)
{
    public WeaponPresetSharedVariable() : this(default) { }

    public static implicit operator WeaponPresetSharedVariable(WeaponPreset value) => new(value);
}

public sealed class WeaponSharedVariable(WeaponController? value) : GenericSharedVariable<WeaponController>(value)
{
    /// <summary>
    /// Null until a weapon is set, and without an operator a controller goes in through the
    /// constructor or SetValue.
    /// </summary>
    public WeaponSharedVariable() : this(default) { }
}
