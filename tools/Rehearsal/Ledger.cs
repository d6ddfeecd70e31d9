using Arena.Common.Metagame.Services;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Services.Store;

namespace Arena.Rehearsal;

/// <summary>Watches what a saved game owns through all its runs: nothing may be lost, and every gain needs a cause of its own.</summary>
public sealed class Ledger(Action<string> complain)
{
    /// <summary>The level's reward and a free case.</summary>
    private const int GainsOfALevel = 2;

    private ArenaGame _game = null!;
    private Holdings? _last;
    private int _gainsAllowed;
    private bool _isRestarted;

    /// <summary>To be called before each start.</summary>
    public void Watch(ArenaGame game)
    {
        (_game, _isRestarted) = (game, true);
        game.Container.Resolve<Purchaser>().ProductPurchased += _ => AllowGain();
    }

    /// <summary>For a rewarded advertisement or a daily gift.</summary>
    public void AllowGain() => _gainsAllowed++;

    /// <summary>To be called after each frame.</summary>
    public void Check()
    {
        var container = _game.Container;
        if (container.Resolve<GameStateMachine>().ActiveState is BootstrapState or ServicesInitializeState or GDPRState) return;
        var state = container.Resolve<IGameStateStorage>().Get();
        var now = new Holdings(
            state.CampaignProgress.CurrentLevel, state.Inventory.Cash.Amount, state.CharacterSet.Characters.Count,
            state.CharacterSet.Characters.Sum(hero => hero.Skills.Count));
        if (now.Cash < 0) complain($"The cash is {now.Cash}.");
        if (_last is { } last && now != last) Compare(last, now);
        (_last, _isRestarted) = (now, false);
    }

    private void Compare(Holdings last, Holdings now)
    {
        if (now.Level > last.Level) _gainsAllowed += GainsOfALevel;
        if (_isRestarted) complain($"The restart turned {last} into {now}.");
        else if (now.Level - last.Level is not (0 or 1) || now.Heroes < last.Heroes || now.Skills < last.Skills)
            complain($"One frame turned {last} into {now}.");
        else if (now.Cash < last.Cash && now.Skills == last.Skills) complain($"{last.Cash - now.Cash} cash bought nothing.");
        else if (now.Cash > last.Cash && --_gainsAllowed < 0) complain($"{now.Cash - last.Cash} cash came without a cause.");
    }

    private readonly record struct Holdings(int Level, int Cash, int Heroes, int Skills);
}
