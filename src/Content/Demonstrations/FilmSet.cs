using Arena.Engine.Logging;

namespace Arena.Content.Demonstrations;

/// <summary>A training ground with a camera that sees only the fighters and their effects.</summary>
internal sealed class FilmSet
{
    /// <summary>Degrees from behind the hero round to his right: he strikes towards the right of the picture.</summary>
    private const float CameraSide = 76;

    /// <summary>Before the first press the eye finds out who is who.</summary>
    private const int OpeningFrames = 20;

    /// <summary>From above the camera's right shoulder.</summary>
    private static readonly Atmosphere Light = new() { Sun = Vector3.Normalize(new(0.6f, 0.8f, 0.35f)), MaximumFog = 0 };

    private readonly TrainingGround _ground;
    private readonly DemonstrationCamera _camera;
    private SkillDemonstration? _demonstration;
    private int _frame;

    public FilmSet(ILogger logger)
    {
        _ground = new(ArenaGame.CreateWorld(seed: 1, new LevelFilter(logger, LogLevel.Error)), showsArena: false);
        _camera = DemonstrationCamera.Place(_ground.World, CameraSide);
        Camera.Studio = Light;
    }

    public Camera Camera => _camera.Camera;
    public bool IsOver => _demonstration!.IsOver;

    public void Begin(SkillDefinition skill, PictureTarget target)
    {
        Camera.Target = target;
        _demonstration?.Dispose();
        (_demonstration, _frame) = (new(_ground, skill), 0);
        foreach (var unit in _demonstration.Enemies.Prepend(_demonstration.Hero))
        {
            var body = unit.Body.Transform.Object;
            body.Add(new PrintedShadow(body.GetInChildren<FigureRenderer>()!));
        }

        _camera.Watch(_demonstration);
    }

    public void Step()
    {
        if (_frame++ < OpeningFrames) _ground.World.Loop.StepFrames(1);
        else _demonstration!.Step();
    }
}
