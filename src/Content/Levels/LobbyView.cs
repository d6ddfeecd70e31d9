using Arena.Game.Cameras;
using Arena.Game.Levels.Spawning;

namespace Arena.Content.Levels;

/// <summary>Where the hero waits for the battle, seen at his best.</summary>
public static class LobbyView
{
    public static void AddTo(SceneObject arena, ArenaScenery place, SpawnPointId heroStart)
    {
        var root = new SceneObject(arena, "lobby view");
        var look = new SceneObject(root, heroStart!);
        // The portrait, moved to where the hero starts, and lowered so that his feet stay clear of the play button.
        var shift = place.Start - place.Portrait.Hero - Vector3.UnitY * 0.06f;
        look.Transform.Position = place.Portrait.Eye + shift;
        look.Transform.LookAt(place.Portrait.Target + shift);
        var position = look.Add<LobbyCameraPosition>(position => position.Id = heroStart);
        root.Add(new LobbyCameraPositionController
        {
            FieldOfViewStart = place.Portrait.FieldOfView * 0.75f,
            FieldOfView = place.Portrait.FieldOfView,
            CameraPositions = [position],
        });
    }
}
