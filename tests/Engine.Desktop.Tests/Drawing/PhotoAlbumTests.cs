using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Drawing;
using Arena.Engine.Logging;
using Arena.Engine.Scenery;

namespace Arena.Engine.Desktop.Tests.Drawing;

public class PhotoAlbumTests
{
    [Fact]
    public async Task A_place_that_cant_be_built_keeps_nobody_waiting()
    {
        var game = new World(new() { Logger = new MemoryLogger() });
        var renderer = new Renderer(game) { LoadWorld = static _ => false };
        var album = new PhotoAlbum(renderer, game, kept: null);
        album.Find(new ScenePhoto("ruin", 8, 8, scene =>
        {
            scene.Add<Camera>();
            scene.Add(new PlaceRenderer(new Ruin(), new()));
        }));
        await Task.Run(album.TakeAll).WaitAsync(TimeSpan.FromMinutes(1));
    }

    private sealed class Ruin() : ArenaScenery("ruin", new() { Atmosphere = new(), Sky = new() })
    {
        public override void PaintGround(GroundPaint ground)
        {
        }

        public override void Build(Kit kit) => throw new InvalidOperationException("A mistake in this arena.");
    }
}
