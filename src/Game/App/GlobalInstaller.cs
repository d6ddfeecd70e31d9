/*
 * Puts the game's modules into one container. Install runs the installers of the parts with their
 * share of the content, then adds what they are not given: the skin set taken from the settings,
 * the shared animator preset and the webs. Declaring the signals comes last.
 */
using Arena.Engine.Signals;
using Arena.Game.Cameras;
using Arena.Game.Combat;
using Arena.Game.Foundation;
using Arena.Game.Levels;
using Arena.Game.Lobby;
using Arena.Game.Progress;
using Arena.Game.UI;

namespace Arena.Game.App;

/// <summary>The whole game. The program binds the world and the preferences before.</summary>
public sealed class GlobalInstaller(GameContent content) : IInstaller
{
    public void Install(Container container)
    {
        container.Install(
            new FoundationInstaller(content.Foundation),
            new CameraManagerInstaller(content.Cameras),
            new MetaInstaller(content.Program),
            new ServicesInstaller(content.Services),
            new CombatInstaller(),
            new UnitsInstaller(),
            new SkillsInstaller(content.Loot),
            new LevelsInstaller(),
            new UIInstaller(content.Interface),
            new LobbyInstaller(content.Stand, content.Hints));
        container.Setting<CharacterSkinSetConfig>().As<ICharacterSkinSetConfig>();
        container.Instance(content.AnimatorPreset);
        container.Instance(content.Webs);
        // The bus is resolved here, while installing is still under way, so whatever it depends on
        // has to be bound by now.
        DeclareSignals(container.Resolve<SignalBus>());
    }

    private static void DeclareSignals(SignalBus signals)
    {
        signals.Declare<SkillObtainedSignal>();
        signals.Declare<CharacterUpgradedSignal>();
        signals.Declare<SetCampaignLevelCheatSignal>();
        signals.Declare<CompleteCampaignLevelCheatSignal>();
    }
}
