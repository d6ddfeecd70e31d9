namespace Arena.Engine.Scenery;

/// <summary>
/// Builds the pictures of places in the background and keeps them. Ask early: the next level's place can be ready before it is needed.
/// </summary>
public sealed class PlaceLibrary
{
    private readonly Dictionary<ArenaScenery, Task<PlaceModel>> _models = [];

    public Task<PlaceModel> Get(ArenaScenery place)
    {
        if (!_models.TryGetValue(place, out var model)) _models[place] = model = Task.Run(() => PlaceModel.Build(place));
        return model;
    }
}
