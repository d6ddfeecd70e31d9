using Arena.Game.Tutorial;

namespace Arena.Content.Progress;

/// <summary>The tutorial. It only points: the player is free to do anything else.</summary>
public static class Lessons
{
    public static TutorialConfiguration Create() => new() { AssetName = "tutorial" };
}
