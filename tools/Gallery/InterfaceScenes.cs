/*
 * Opens windows on the stage and fills them with fixed values, one method for each picture. The
 * scene is read from the stage at each call because InterfaceStage.Clear replaces it; Clear must
 * therefore have run before any of these methods.
 */
using Arena.Content.Combat;
using Arena.Content.Interface.Windows;
using Arena.Engine.Interface;
using Arena.Game.Combat.Messages;
using Arena.Game.Units;

namespace Arena.Gallery;

/// <summary>Windows filled with the values of one moment.</summary>
internal sealed class InterfaceScenes(InterfaceStage stage, Sprite hero)
{
    public void ShowKit() => stage.Scene.Open(InterfaceKit.Template);

    public void ShowSkills() => stage.Scene.Open(InterfaceSkills.Template);

    public void ShowPictures() => stage.Scene.Open(InterfacePictures.Template);

    public void ShowPause()
    {
        // The screen is opened before the popup, which needs it as its background.
        stage.Scene.OpenScreen(hero);
        stage.Scene.Open(PausePopup.Template);
    }

    public void ShowRespawn()
    {
        stage.Scene.OpenScreen(hero);
        stage.Scene.Open(RespawnPopup.Template);
    }

    public void ShowBattle()
    {
        var scene = stage.Scene;
        scene.OpenScreen(hero);
        // Positions and fill values are fixed, so that two runs can be compared.
        scene.AddEnemy(166, 246, 0.8f, 0.8f);
        scene.AddEnemy(372, 212, 0.55f, 0.7f);
        scene.AddEnemy(640, 256, 0.28f, 0.62f);
        scene.AddEnemy(898, 214, 0.9f, 0.9f);
        scene.AddEnemy(1082, 262, 0.7f, 0.7f, isWarning: true);
        var words = FightWords.Create();
        // Settings are looked up by message type and unit together, so the same damage can look
        // different on enemy and player.
        scene.AddMessage(words.GetViewSettings(new(CombatMessageType.CriticalDamage, UnitType.Enemy))!, 48, 676, 206);
        scene.AddMessage(words.GetViewSettings(new(CombatMessageType.Damage, UnitType.Enemy))!, 12, 420, 262);
        scene.AddMessage(words.GetViewSettings(new(CombatMessageType.Damage, UnitType.Player))!, 30, 560, 300);
        scene.AddCombo(17);
    }
}
