using Arena.Engine.Interface.Films;

namespace Arena.Content.Interface.Widgets;

/// <summary>Slanted bands that sweep over a film from left to right, and hide the cut to its beginning.</summary>
/// <param name="bands">From the lowest up. The lowest comes first and leaves last.</param>
public sealed class FilmWipe(VideoPlayer player, Image[] bands) : Component, ILateUpdate
{
    /// <summary>How far each band is behind the one below it, as a share of the picture's width.</summary>
    private const float Lag = 0.09f;

    public void LateUpdate(float deltaTime)
    {
        var front = player.Cover * (1 + Lag * (bands.Length - 1));
        for (var i = 0; i < bands.Length; i++)
            (bands[i].Fill, bands[i].FillAmount) = (player.IsUnderway ? FillKind.FromRight : FillKind.FromLeft, front - Lag * i);
    }
}
