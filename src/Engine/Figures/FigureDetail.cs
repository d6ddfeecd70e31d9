namespace Arena.Engine.Figures;

/// <summary>How finely a figure is drawn. All levels share one texture.</summary>
public enum FigureDetail
{
    Full,
    High,
    Medium,
    Low,

    /// <summary>For shadows only.</summary>
    Outline,
}
