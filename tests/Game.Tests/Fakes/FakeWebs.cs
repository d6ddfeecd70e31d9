/*
 * Hands out ropes that record where they were shot and whether they still hold, and keeps each in
 * a list for the test to steer.
 */
using Arena.Game.Units.Webs;

namespace Arena.Game.Tests.Fakes;

/// <summary>Its ropes arrive when a test says so.</summary>
public sealed class FakeWebs : IWebSpawner
{
    public List<Rope> Ropes { get; } = [];

    public IWebRenderer Spawn()
    {
        // The rope stays listed after it is destroyed, so a test can still inspect it.
        Ropes.Add(new());
        return Ropes[^1];
    }

    public void Destroy(IWebRenderer web) => web.Destroy();

    /// <summary>
    /// Forgets the ropes without releasing them or raising OnDestroyed.
    /// </summary>
    public void ClearAll() => Ropes.Clear();

    public sealed class Rope : IWebRenderer
    {
        public event Action? OnSpawnComplete;

        public event Action? OnDestroyed;

        public Transform? Target { get; private set; }
        public bool IsHeld { get; private set; }

        public void Arrive() => OnSpawnComplete?.Invoke();

        public void Shoot(Transform from, Transform to) => (Target, IsHeld) = (to, true);

        public void SetTargetConstraint(Transform target) => Target = target;

        public void Despawn(bool detachStart, bool detachFinish) => IsHeld = false;

        /// <summary>
        /// Lets go at once whatever the duration, and unlike the overload without one raises no
        /// event.
        /// </summary>
        public void Destroy(float duration) => IsHeld = false;

        public void Destroy()
        {
            IsHeld = false;
            OnDestroyed?.Invoke();
        }
    }
}
