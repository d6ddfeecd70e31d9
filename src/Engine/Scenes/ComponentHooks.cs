namespace Arena.Engine.Scenes;

/// <summary>Wants a call in every physics step. The loop visits only components that say so.</summary>
public interface IFixedUpdate
{
    void FixedUpdate(float deltaTime);
}

/// <summary>Wants a call in every frame.</summary>
public interface IUpdate
{
    void Update(float deltaTime);
}

/// <summary>Moves by itself (animators): after all updates, before routines go on.</summary>
public interface IAnimate
{
    void Animate(float deltaTime);
}

/// <summary>Follows what moved in this frame.</summary>
public interface ILateUpdate
{
    void LateUpdate(float deltaTime);
}

/// <summary>Carries the camera. Unscaled, since a player looks around in slow motion as fast as ever.</summary>
public interface IRigUpdate
{
    void UpdateRig(float unscaledDeltaTime);
}

/// <summary>Place of a component type within each step; smaller runs earlier, 0 is the default.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class UpdateOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
