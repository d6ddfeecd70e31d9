using System.Numerics;
using Arena.Content.Interface.Kit;
using Arena.Content.Interface.Kit.Icons;
using Arena.Content.Interface.Windows;
using Arena.Engine.Interface;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;

namespace Arena.Gallery;

/// <summary>Windows filled with the values of one moment.</summary>
internal sealed class InterfaceScenes(InterfaceStage stage, Sprite hero)
{
    public void ShowKit() => stage.Show(InterfaceKit.Template);

    public void ShowSkills() => stage.Show(InterfaceSkills.Template);

    public void ShowPause()
    {
        ShowBattle(isCalm: true);
        stage.Show(PausePopup.Template);
    }

    public void ShowBattle(bool isCalm = false)
    {
        if (!isCalm) AddFighters();
        var screen = stage.Show(BattleScreen.Template);
        screen.FindChild("playerView/icon")!.Require<Image>().Sprite = hero;
        Fill(screen, "playerView/health/healthBar", 0.58f);
        Fill(screen, "playerView/health/healthBarImpact", 0.72f);
        Fill(screen, "progress/levelProgress", 0.62f);
        for (var i = 1; i <= 5; i++) Fill(screen, $"playerView/powerblocks/block{i}/value", Math.Clamp(3.3f - i + 1, 0, 1));
        screen.FindChild("progress/arrow")!.Rectangle().AnchoredPosition += new Vector2(561 * 0.62f, 0);

        var input = stage.Show(InputPopup.Template);
        input.FindChild("joystick/knob")!.Rectangle().AnchoredPosition = new(30, 24);
        input.FindChild("slot1")!.AsDisc(Tone.Purple, MoveIcons.Kick, "K");
        var cooling = input.FindChild("slot2")!.AsDisc(Tone.Purple, MoveIcons.Spin, "L");
        cooling.Cool(true);
        cooling.CooldownImage.FillAmount = 0.38f;
        cooling.CooldownText.Text = "3";
    }

    private void AddFighters()
    {
        AddEnemy(166, 246, 0.8f, 0.8f, 60);
        AddEnemy(372, 212, 0.55f, 0.7f, 46);
        AddEnemy(640, 256, 0.28f, 0.62f, 60);
        AddEnemy(898, 214, 0.9f, 0.9f, 84);
        AddEnemy(1082, 262, 0.7f, 0.7f, 60, isWarning: true);
        AddEnemy(812, 228, 1, 1, 44);
        AddMessage("48", 676, 206, 66, Letters.Fiery, Palette.Lemon, 6);
        AddMessage("CRIT!", 730, 168, 36, Letters.Inked, Color.White, 6);
        AddMessage("12", 420, 262, 36, Letters.Inked, Color.White, 0);

        var combo = stage.Show(CombatElements.ComboMeter);
        combo.FindChild("root/hitCountText")!.Require<Label>().Text = "17";
        combo.FindChild("root/hitsText")!.Require<Label>().Text = "HITS";
        combo.FindChild("root/qualityText")!.Require<Label>().Text = "GREAT!";
    }

    private void AddEnemy(float x, float y, float health, float trail, float width, bool isWarning = false)
    {
        var enemy = stage.Show(CombatElements.EnemyHealth);
        Place(enemy, x, y);
        enemy.Rectangle().Width = width * 1.5f;
        Fill(enemy, "viewRoot/healthView/healthBar", health);
        Fill(enemy, "viewRoot/healthView/healthBarImpact", trail);
        enemy.FindChild("viewRoot/attackIcon")!.SetActive(isWarning);
    }

    private void AddMessage(string text, float x, float y, float size, Engine.Interface.Text.TextStyle style, Color color, float lean)
    {
        var message = stage.Show(CombatElements.Message);
        Place(message, x, y);
        var label = message.FindChild("label")!.Require<Label>().Leaning(lean);
        (label.Text, label.FontSize, label.Style, label.Color) = (text, size, style, color);
    }

    /// <summary>At a pixel of a picture of 1280 x 720.</summary>
    private static void Place(SceneObject element, float x, float y) => element.Transform.Position = new(x * 1.5f, 1080 - y * 1.5f, 0);

    private static void Fill(SceneObject window, string path, float amount) => window.FindChild(path)!.Require<Image>().FillAmount = amount;
}
