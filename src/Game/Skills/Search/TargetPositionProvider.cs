namespace Arena.Game.Skills.Search;

/// <summary>Where a jump or a slide goes to.</summary>
public interface ITargetPositionProvider
{
    /// <summary>As of now.</summary>
    Vector3 Position { get; }

    ITargetPositionProvider SetOffset(Vector3 offset);
}

/// <summary>A fixed point, or something that moves for as long as it exists.</summary>
public sealed class TargetPositionProvider : ITargetPositionProvider
{
    private readonly Transform? _target;
    private readonly Vector3 _targetPosition;
    private Vector3 _offset;

    public TargetPositionProvider(Vector3 targetPosition) => _targetPosition = targetPosition;

    public TargetPositionProvider(Transform target)
    {
        _target = target;
        _targetPosition = target.Position;
    }

    public Vector3 Position => (_target.IsAlive() ? _target.Position : _targetPosition) + _offset;

    public ITargetPositionProvider SetOffset(Vector3 offset)
    {
        _offset = offset;
        return this;
    }
}
