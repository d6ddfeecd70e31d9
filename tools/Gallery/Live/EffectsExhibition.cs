namespace Arena.Gallery.Live;

/// <summary>The scenes of all effects, over and over.</summary>
internal sealed class EffectsExhibition : Exhibition
{
    /// <summary>Frames between two rounds.</summary>
    private const int Pause = 40;

    private readonly EffectScene[] _scenes = [.. EffectScenes.All];
    private EffectScene _shown = null!;
    private Action<int> _act = null!;
    private float _time;
    private int _frame;

    public override IReadOnlyList<string> Names => Array.ConvertAll(_scenes, scene => scene.Name);
    public override string Note => $"{Math.Min(_frame, _shown.Frames[^1]) * 1000 / 60} ms";

    public override void Show(Stage stage, string name)
    {
        _shown = _scenes.First(scene => scene.Name == name);
        _act = _shown.SetUp(stage);
        (_time, _frame) = (0, 0);
    }

    /// <summary>Scenes are written frame by frame. Slowed down, each of their frames lasts longer.</summary>
    public override void Step(Stage stage)
    {
        _time += stage.World.Clock.DeltaTime;
        for (; _frame < _time * 60; _frame++) _act(_frame);
        if (_frame < _shown.Frames[^1] + Pause) return;
        stage.Clear();
        Show(stage, _shown.Name);
    }
}
