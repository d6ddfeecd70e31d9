namespace Arena.Game.Foundation.Pools;

/// <summary>Returns by itself after a time, unless somebody returns it earlier.</summary>
public class ProgressivePoolObject : PoolableElement
{
    private float _usualHideTime;

    public bool AutoHide { get; set; } = true;

    /// <summary>In scaled seconds.</summary>
    public float HideTime { get; set; } = 0.5f;

    /// <summary>Whenever it is switched off: forget the last use.</summary>
    protected virtual void Reset()
    {
    }

    protected override void OnEnabled()
    {
        if (AutoHide) StartRoutine(Hide());
    }

    protected override void OnDisabled() => Reset();

    private protected override void OnMade()
    {
        base.OnMade();
        _usualHideTime = HideTime;
    }

    internal override void OnParked()
    {
        base.OnParked();
        HideTime = _usualHideTime;
    }

    private IEnumerator Hide()
    {
        yield return Wait.Seconds(HideTime);
        ReturnElement();
    }
}
