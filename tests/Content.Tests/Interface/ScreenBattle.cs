using Arena.Common.Metagame.Services;
using Arena.Engine.Interface;
using Arena.Engine.Loop;
using Arena.Game.Foundation.Input;

namespace Arena.Content.Tests.Interface;

/// <summary>The real game with its real windows, played with pointer and keys.</summary>
internal sealed class ScreenBattle
{
    private readonly ScriptedInput _input = new();
    private readonly InterfaceCanvas _canvas;

    public ScreenBattle(int level = 1, InputType inputType = InputType.TOUCHSCREEN)
    {
        World = ArenaGame.CreateWorld(seed: 1, Log, new HandTurnedTime());
        World.Input.Device = _input;
        Game = new(World, new MemoryStore(), new GameSet(typeof(ScreenBattle).Assembly, inputType: inputType));
        Game.StartInBattle(level);
        _canvas = World.Interface.Canvases[0];
        while (!IsShown("Screens/BattleScreen")) Step(0.1f);
        Step(1);
    }

    public World World { get; }
    public MemoryLogger Log { get; } = new();
    public ArenaGame Game { get; }
    public IUnit Hero => Game.Container.Resolve<IUnitFactory>().Player!;

    public SceneObject Find(string path) => _canvas.Object.FindChild(path) ?? throw new KeyNotFoundException(path);
    public bool IsShown(string path) => _canvas.Object.FindChild(path) is { IsActive: true };

    public void Press(string path, Vector2 aside = default)
    {
        _input.PointerPosition = _canvas.ToScreen(Find(path).Rectangle().CanvasArea.Center + aside);
        Step(0.05f);
        Hold(Key.MouseLeft);
    }

    public void LetGo() => Release(Key.MouseLeft);

    public void Click(string path)
    {
        Press(path);
        LetGo();
    }

    public void Tap(Key key)
    {
        Hold(key);
        Release(key);
    }

    /// <param name="movement">Of the mouse, in pixels a frame.</param>
    /// <param name="seconds">Then it rests, until the view has come to rest, too.</param>
    public void Look(Vector2 movement, float seconds)
    {
        _input.PointerMovement = movement;
        Step(seconds);
        _input.PointerMovement = default;
        Step(0.5f);
    }

    public void Win() => Game.Container.Resolve<ICheatSignalObserver>().Fire(new CompleteCampaignLevelCheatSignal());

    public void Step(float seconds) => World.Loop.StepFrames((int)MathF.Round(seconds * 60));

    private void Hold(Key key)
    {
        _input.Hold(key);
        Step(0.05f);
    }

    private void Release(Key key)
    {
        _input.Release(key);
        Step(0.05f);
    }
}
