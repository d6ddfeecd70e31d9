using System.Collections;

namespace Arena.Engine.Tests.Stories;

/// <summary>A scene change.</summary>
public class JourneyTests
{
    [Fact]
    public void From_the_lobby_to_the_roof()
    {
        var test = new TestWorld();
        var scenes = test.World.Scenes;
        scenes.Add(new("lobby", new Template("stand", _ => { })));
        scenes.Add(new("roof", new Template("water tower", _ => { })));
        scenes.Load("lobby");
        test.Step();

        test.World.Routines.Start(Travel());
        test.Step(2);

        Assert.Null(test.World.Objects.FindNamed("stand"));
        Assert.Equal("seen from above", test.World.Objects.FindNamed("water tower")!.Tag);

        IEnumerator Travel()
        {
            yield return scenes.Load("roof");
            test.World.Objects.FindNamed("water tower")!.Tag = "seen from above";
        }
    }
}
