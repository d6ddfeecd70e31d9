namespace Arena.Game.Units;

/// <summary>The unit's place in the world. All who move or measure a unit do it here.</summary>
public interface IUnitBody
{
    event Action<IUnit>? OnUnitDestroyed;

    /// <summary>Carries the object that was entered.</summary>
    event Action<SceneObject>? TriggerInvoked;

    event Action<SceneObject>? CollisionEnterInvoked;
    event Action<SceneObject>? CollisionExitInvoked;

    Transform Transform { get; }
    Vector3 Forward { get; set; }
    Vector3 ColliderCenter { get; }
    Vector3 Position { get; }

    /// <summary>Passes through other units.</summary>
    bool IsTrigger { get; set; }

    /// <summary>Kept from the first time that somebody asks: not before the unit has its size.</summary>
    float Radius { get; }

    float Height { get; }

    /// <summary>Kept here for those who move the unit. Setting it moves nothing.</summary>
    Vector3 Velocity { get; set; }

    /// <summary>What pulls at the unit, in metres per second gained each second: negative, or 0 without gravity.</summary>
    float CalculatedGravity { get; }

    bool IsGrounded { get; }

    /// <summary>Switches gravity for good. Reads false while a scope suspends it, too.</summary>
    bool Gravity { get; set; }

    /// <summary>All the way in one go, stopped only by what is in the way.</summary>
    void ForceMoveTo(Vector3 position);

    /// <summary>By the frame's share of the way: called in every frame it comes closer and closer.</summary>
    void MoveTo(Vector3 newPosition);

    void Move(Vector3 offset);
    void MoveBodyToAnimator();

    /// <summary>The skin stands on the body again.</summary>
    void MoveAnimatorToBody();

    /// <summary>The unit goes with it.</summary>
    void Destroy();
}
