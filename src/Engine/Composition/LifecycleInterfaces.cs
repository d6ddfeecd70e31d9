namespace Arena.Engine.Composition;

/// <summary>Bound under this interface, it is initialised once, when its container starts to run.</summary>
public interface IInitializable
{
    void Initialize();
}

/// <summary>Bound under this interface, it is called once a frame, before the updates of components.</summary>
public interface ITickable
{
    void Tick();
}

/// <summary>Bound under this interface, it is called once a frame, when everything has moved.</summary>
public interface ILateTickable
{
    void LateTick();
}

/// <summary>Adds related bindings to a container.</summary>
public interface IInstaller
{
    void Install(Container container);
}
