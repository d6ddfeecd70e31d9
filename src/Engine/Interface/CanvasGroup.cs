namespace Arena.Engine.Interface;

/// <summary>Fades and locks everything below its object. Groups within groups add up.</summary>
public sealed class CanvasGroup : Component
{
    private float _alpha = 1;

    /// <summary>0 to 1; values beyond are brought back.</summary>
    public float Alpha
    {
        get => _alpha;
        set => _alpha = Math.Clamp(value, 0, 1);
    }

    /// <summary>Switched off, the elements below still cover what lies behind them, but answer to nothing.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Switched off, the pointer goes through to what lies behind.</summary>
    public bool BlocksPointer { get; set; } = true;
}
