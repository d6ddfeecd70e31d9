
namespace Arena.Gallery;

/// <summary>A small scene for one effect: which frames are shown, and what happens in them.</summary>
/// <param name="SetUp">Puts figures and camera in place and returns what happens in each frame.</param>
internal sealed record EffectScene(string Name, int[] Frames, Func<Stage, Action<int>> SetUp);
