namespace Arena.Engine.Desktop.Scenery;

/// <summary>The programs for one coat of a place, its colours or its ink.</summary>
/// <param name="Usual">For what stands fast.</param>
/// <param name="Hanging">The same, thinned out round the line of sight to the hero.</param>
/// <param name="Loose">For props.</param>
/// <param name="FadingLoose">The same, thinned out as a whole.</param>
internal sealed record SceneryCoat(
    ShaderProgram Usual, ShaderProgram Hanging, ShaderProgram Loose, ShaderProgram FadingLoose, DrawState State = default);
