using Arena.Engine.Effects;

namespace Arena.Content.Tests.Effects;

public class EffectBookTests
{
    /// <summary>A recipe that never ends would fill the screen and its pool.</summary>
    [Fact]
    public void Every_effect_is_seen_and_ends_by_itself()
    {
        var log = new MemoryLogger();
        var world = new World(new() { Logger = log, Seed = 1 });
        foreach (var recipe in EffectBook.All)
        {
            var thing = new SceneObject(world, recipe.Name);
            var effect = thing.Add<EffectPlayer>(player => player.Recipe = recipe);
            thing.SetActive(true);
            world.Loop.StepFrames(2);
            Assert.True(effect.IsPlaying, recipe.Name);
            world.Loop.StepFrames(60 * 10);
            Assert.False(effect.IsPlaying, recipe.Name);
            thing.Destroy();
        }

        Assert.Empty(log.Errors);
    }
}
