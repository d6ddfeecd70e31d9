namespace Arena.Game.UI.Views.Widgets;

/// <summary>Runs a gleam over the image of its object, from the start each time it is enabled.</summary>
public sealed class Shine : Component, IUpdate
{
    private float _time;

    /// <summary>The image's own material; an image without one is given one.</summary>
    private GraphicMaterial Material => Object.Require<Image>().Material ??= new();

    public void Restart() => Show(0);
    public void Update(float deltaTime) => Show(_time + deltaTime);

    protected override void OnEnabled() => Restart();

    private void Show(float time) => Material.SetFloat(GraphicMaterial.ShineTime, _time = time);
}
