using Arena.Common.Metagame.Core;
using Arena.Content.Demonstrations;
using Arena.Engine.Input;
using Arena.Engine.Logging;
using Arena.Game.Combat.Messages;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Enemies;

namespace Arena.Rehearsal;

/// <summary>
/// A hero and enemies on the training ground, without a window. The player is a script; enemies stand where they are
/// until a test has them strike.
/// </summary>
public sealed class Fight
{
    private readonly TrainingGround _ground;

    public Fight(string hero, params IReadOnlyList<SkillId> obtained)
    {
        World = ArenaGame.CreateWorld(seed: 1, Log);
        World.Input.Device = Player;
        _ground = new(World);
        _ground.Lend(obtained);
        Hero = _ground.EnterHero(hero);
        Step(10);
    }

    public World World { get; }
    public TrainingGround Ground => _ground;
    public MemoryLogger Log { get; } = new();
    public ScriptedInput Player { get; } = new();
    public IUnit Hero { get; }
    public ICombatMessagesReceiver Messages => Resolve<ICombatMessagesReceiver>();

    /// <param name="name">What kind of enemy.</param>
    /// <param name="position">As the hero sees it: to his right and ahead.</param>
    public IUnit AddEnemy(string name, Vector2 position)
    {
        var enemy = _ground.EnterOpponent(name, Hero, position);
        Step(10);
        return enemy;
    }

    /// <summary>An enemy who runs his behaviour tree and gets attack tokens, as in a battle.</summary>
    public EnemyController AddThinkingEnemy(EnemyDefinition kind, Vector3 position)
    {
        var unit = Resolve<IUnitFactory>().CreateUnit(_ground.FindPreset(kind.Figure.Name), position, isBot: true);
        var body = unit.Body.Transform.Object;
        body.SetActive(true);
        var enemy = body.Require<EnemyController>();
        enemy.EnableAI = true;
        enemy.Tactic = EnemyTactic.Wait;
        Resolve<IBotsBrainProvider>().Current.SetPlay(true);
        return enemy;
    }

    public void Step(int frames = 1) => World.Loop.StepFrames(frames);

    public void Press(Key key)
    {
        Player.Hold(key);
        Step();
        Player.Release(key);
        Step();
    }

    private T Resolve<T>() where T : class => _ground.Container.Resolve<T>();
}
