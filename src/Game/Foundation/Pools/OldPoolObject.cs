/*
 * Hands itself back to its pool whenever it is disabled, whether by its own timer or by other
 * code.
 */
namespace Arena.Game.Foundation.Pools;

/// <summary>Element of a <see cref="ProgressivePool"/>.</summary>
public class OldPoolObject : Component
{
    private ProgressivePool? _pool;

    public bool AutoHide { get; set; } = true;

    /// <summary>In scaled seconds.</summary>
    public float HideTime { get; set; } = 0.5f;

    public void InitPool(ProgressivePool pool) => _pool = pool;

    /// <summary>For its next use.</summary>
    public virtual void Reset()
    {
    }

    protected override void OnEnabled()
    {
        // Each enabling starts a new countdown; Hide only switches the object off, and OnDisabled
        // does the despawning.
        if (AutoHide) StartRoutine(Hide());
    }

    protected override void OnDisabled() => _pool?.Despawn(this);

    private IEnumerator Hide()
    {
        yield return Wait.Seconds(HideTime);
        Object.SetActive(false);
    }
}
