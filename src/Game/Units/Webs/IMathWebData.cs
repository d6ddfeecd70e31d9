namespace Arena.Game.Units.Webs;

/// <summary>How a web line flies to its target, or falls off it.</summary>
public interface IMathWebData
{
    /// <summary>Seconds at the shortest and at the longest distance.</summary>
    Vector2 SpawnDuration { get; set; }

    /// <summary>The shortest and the longest distance, in metres.</summary>
    Vector2 SpawnDistance { get; set; }

    /// <summary>Size of the waves over the time of the phase.</summary>
    Curve SpawnFadeFactor { get; set; }

    /// <summary>In metres, drawn for each web.</summary>
    Vector2 WaveAmplitude { get; set; }

    // Over the position along the line, from 0 to 1.
    Curve WaveVerticalAmplitudeFadeFactor { get; set; }
    Curve WaveHorizontalAmplitudeFadeFactor { get; set; }
    Curve WaveFrequencyFadeFactor { get; set; }

    /// <summary>Metres of half a wave.</summary>
    float WaveFrequency { get; set; }

    /// <summary>Metres a second by which loose ends fall.</summary>
    float Gravity { get; set; }

    /// <summary>Points per metre.</summary>
    int PointsDensity { get; set; }

    /// <summary>Tag of the effect that shows where the web hits; empty for none.</summary>
    string ConnectWebEffect { get; }
}
