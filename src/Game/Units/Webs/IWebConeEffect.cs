namespace Arena.Game.Units.Webs;

/// <summary>The end of a web line, where it spreads and holds.</summary>
public interface IWebConeEffect
{
    /// <summary>In metres.</summary>
    float Height { get; }

    /// <summary>Seconds that it takes to open.</summary>
    float AnimationDuration { get; }

    Vector3 Position { get; }
    void SetPosition(Vector3 position, Vector3 lookDirection);

    /// <summary>Once at a time, however often it is asked for.</summary>
    void SpawnAnimation();

    void DespawnAnimation(float duration);
    void SetAlpha(float alpha);
}
