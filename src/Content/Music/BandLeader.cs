using Arena.Game.Levels.Enemies;

namespace Arena.Content.Music;

/// <summary>The more enemies there are, the more of the band plays.</summary>
internal sealed class BandLeader(SoundLibrary library) : Component, IUpdate
{
    private const float WholeBand = 6;

    /// <summary>In his own piece a boss counts for so many others.</summary>
    private const int Boss = 3;

    private IActiveEnemyProvider _enemies = null!;

    public void Construct(IActiveEnemyProvider enemies) => _enemies = enemies;

    public void Update(float deltaTime)
    {
        var enemies = _enemies.ActiveEnemy.Count;
        library.Battle.Intensity = Math.Min(1, enemies / WholeBand);
        library.Boss.Intensity = Math.Min(1, (enemies + Boss) / WholeBand);
    }
}
