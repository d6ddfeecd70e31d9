namespace Arena.Game.Units.Webs;

public interface IMathWeb : IWebRenderer
{
    void Spawn(Transform from, Transform to);
}

/// <summary>One web line, to be used once.</summary>
public interface IWebRenderer
{
    /// <summary>It has reached its target.</summary>
    event Action? OnSpawnComplete;

    event Action? OnDestroyed;

    /// <summary>Grows from one to the other and then follows both.</summary>
    void Shoot(Transform from, Transform to);

    void SetTargetConstraint(Transform target);

    /// <summary>Lets go: a detached end falls, the other stays where it is.</summary>
    void Despawn(bool detachStart, bool detachFinish);

    void Destroy(float duration);
    void Destroy();
}
