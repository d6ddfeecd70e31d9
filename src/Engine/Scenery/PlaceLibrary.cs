namespace Arena.Engine.Scenery;

/// <summary>
/// Builds the pictures of places in the background and keeps the last two: the one that is seen, and the next level's, which can be
/// ready before it is needed.
/// </summary>
/// <param name="groundResolution">Pixels of the ground both ways. Small pictures need few, and are ready much sooner.</param>
public sealed class PlaceLibrary(int groundResolution = PlaceModel.FinestGround)
{
    private const int Kept = 2;

    /// <summary>The one that was asked for last comes last.</summary>
    private readonly List<(ArenaScenery Place, Task<PlaceModel> Model)> _models = [];

    public Task<PlaceModel> Get(ArenaScenery place)
    {
        var known = _models.FindIndex(entry => entry.Place == place);
        var model = known < 0 ? Task.Run(() => PlaceModel.Build(place, groundResolution)) : _models[known].Model;
        if (known >= 0) _models.RemoveAt(known);
        else if (_models.Count == Kept) _models.RemoveAt(0);
        _models.Add((place, model));
        return model;
    }
}
