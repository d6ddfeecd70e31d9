using Arena.Engine.Logging;

namespace Arena.Content.Demonstrations;

/// <summary>A training ground with a camera that sees only the fighters and their effects.</summary>
internal sealed class FilmSet
{
    /// <summary>Before the first press the viewer finds out who is who.</summary>
    private const int OpeningFrames = 24;

    /// <summary>Seconds after the last blow: the victim has landed, and the film need not show him getting up.</summary>
    private const float ClosingTime = 1.5f;

    /// <summary>Frames from a blow to its still: the hero still holds the pose, or the stars on a crowd have opened up.</summary>
    private const int DuelImpactFrames = 5, CrowdImpactFrames = 10;

    /// <summary>Enough to last until a combo's last blow, however lucky the first ones are.</summary>
    private const int VictimHealth = 1000;

    /// <summary>Stills are wide, and the cards show only their middle.</summary>
    private const float StillWidthShare = 0.8f;

    /// <summary>From above the camera's right shoulder.</summary>
    private static readonly Atmosphere Light = new() { Sun = Vector3.Normalize(new(0.7f, 0.8f, 0.05f)), MaximumFog = 0 };

    private readonly TrainingGround _ground;
    private readonly DemonstrationCamera _camera;
    private SkillDemonstration? _demonstration;
    private int _frame;

    public FilmSet(ILogger logger)
    {
        _ground = new(ArenaGame.CreateWorld(seed: 1, new LevelFilter(logger, LogLevel.Error)), showsArena: false);
        _camera = DemonstrationCamera.Place(_ground.World);
        Camera.Studio = Light;
    }

    public Camera Camera => _camera.Camera;
    public bool IsOver { get; private set; }

    public void Begin(SkillDefinition skill, PictureTarget target)
    {
        (Camera.Target, _camera.WidthShare) = (target, 1);
        _demonstration?.Dispose();
        _ground.AwaitEffects();
        (_demonstration, _frame, IsOver) = (new(_ground, skill), 0, false);
        foreach (var unit in _demonstration.Enemies.Prepend(_demonstration.Hero))
        {
            var body = unit.Body.Transform.Object;
            body.Add(new PrintedShadow(body.GetInChildren<FigureRenderer>()!));
        }

        foreach (var enemy in _demonstration.Enemies)
        {
            enemy.State.InitHealthLimit(VictimHealth);
            enemy.State.ReceiveHealth(VictimHealth);
        }

        _camera.Watch(_demonstration);
    }

    /// <summary>Plays the scene up to the moment that tells most about the skill.</summary>
    public void BeginAtClimax(SkillDefinition skill, PictureTarget target)
    {
        var frames = skill.Demo.StillAt is { } seconds
            ? OpeningFrames + (int)(seconds * 60)
            : FindLastBlow(skill, target) + (skill.Demo.Enemies.Count > 1 ? CrowdImpactFrames : DuelImpactFrames);
        Begin(skill, target);
        _camera.WidthShare = StillWidthShare;
        while (_frame < frames) Step();
        _camera.Cut();
    }

    public void Step()
    {
        if (_frame++ < OpeningFrames) _ground.World.Loop.StepFrames(1);
        else _demonstration!.Step();
        IsOver |= _demonstration!.IsOver || _demonstration is { IsHeroDone: true, SinceLastBlow: > ClosingTime };
    }

    /// <summary>Rehearses the whole scene, and returns the frame of its last blow.</summary>
    private int FindLastBlow(SkillDefinition skill, PictureTarget target)
    {
        Begin(skill, target);
        var last = 0;
        while (!IsOver)
        {
            Step();
            if (_demonstration!.SinceLastBlow == 0) last = _frame;
        }

        return last;
    }
}
