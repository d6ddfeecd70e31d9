using Arena.Engine.Effects;

namespace Arena.Game.Combat.Blows;

/// <summary>For a few frames there is nothing but the two fighters in front of flat rays.</summary>
internal sealed class ComicScene
{
    private readonly SceneObject _panel;
    private readonly List<FigureRenderer> _hidden = [];

    public ComicScene(World world, FigureRenderer victim, FigureRenderer? attacker)
    {
        _panel = new(world, "Comic panel");
        _panel.Add<ComicPanel>();
        _panel.Transform.Position = victim.Joint(Bone.Chest);
        _panel.SetActive(true);
        foreach (var drawn in world.Drawing.Of<FigureRenderer>())
            if (drawn is FigureRenderer { IsVisible: true } other && other != victim && other != attacker)
                _hidden.Add(other);
        foreach (var other in _hidden) other.IsVisible = false;
    }

    public void End()
    {
        _panel.Destroy();
        foreach (var other in _hidden)
            if (other.IsAlive())
                other.IsVisible = true;
    }
}
