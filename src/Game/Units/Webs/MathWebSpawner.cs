namespace Arena.Game.Units.Webs;

/// <summary>What web lines are made from.</summary>
public sealed class MathWebSettings : AuthoredAsset
{
    /// <summary>Carries a <see cref="MathWeb"/>.</summary>
    public required Template WebTemplate { get; set; }

    public IMathWebData SpawnData { get; set; } = new MathWebData();
    public IMathWebData DestroyData { get; set; } = new MathWebData();
}

public sealed class MathWebSpawner(Container container, MathWebSettings settings) : IWebSpawner
{
    private readonly List<MathWeb> _webs = [];

    public IWebRenderer Spawn()
    {
        var web = container.Build<MathWeb>(settings.WebTemplate);
        _webs.Add(web);
        web.Init(settings.SpawnData, settings.DestroyData, this);
        web.Object.SetActive(true);
        return web;
    }

    public void Destroy(IWebRenderer web)
    {
        if (web is not MathWeb mathWeb) throw new ArgumentException($"Math web spawner can't destroy {web.GetType().Name}");
        _webs.Remove(mathWeb);
        mathWeb.Object.Destroy();
    }

    public void ClearAll()
    {
        foreach (var web in _webs) web.Object.Destroy();
        _webs.Clear();
    }
}
