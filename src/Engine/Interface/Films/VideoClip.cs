namespace Arena.Engine.Interface.Films;

/// <summary>
/// A film for the interface. Nothing was recorded: it is a small scene with a camera, which plays its piece anew for every showing.
/// </summary>
/// <param name="Stage">The scene, around its own origin. One without is a film that shows nothing.</param>
/// <param name="Length">Seconds until it begins again.</param>
public sealed record VideoClip(string Name, Template? Stage = null, float Length = 3);
