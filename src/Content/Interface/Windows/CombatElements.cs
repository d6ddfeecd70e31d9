using Arena.Content.Interface.Kit;
using Arena.Engine.Interface;
using Arena.Engine.Maths;
using Arena.Engine.Scenes;

namespace Arena.Content.Interface.Windows;

/// <summary>What floats over a fight. Each is built as often as it is needed.</summary>
public static class CombatElements
{
    /// <summary>A number that flies off a fighter. Its colour comes with the blow.</summary>
    public static readonly Template Message = new("CombatMessage", message =>
        message.Put(Place.Center(300, 90)).AddWord("label", Place.Fill(), "", 66, Color.White, Letters.Inked));

    /// <summary>The bar over an enemy's head, with a warning when he is about to strike.</summary>
    public static readonly Template EnemyHealth = new("EnemyHealth", BuildEnemyHealth);

    public static readonly Template ComboMeter = new("ComboMeter", BuildComboMeter);

    private static void BuildEnemyHealth(SceneObject enemy)
    {
        var root = enemy.Put(Place.Center(90, 10.5f)).Put("viewRoot", Place.Fill());
        var bar = root.Put("healthView", Place.Fill()).AsBar(Palette.Coral, Tone.Red.Second, 3.9f, hasShadow: false);
        (bar.Value.Object.Name, bar.Trail.Object.Name) = ("healthBar", "healthBarImpact");
        root.AddImage("attackIcon", Place.Right(-46, 45, 45), Marks.Alarm);
    }

    private static void BuildComboMeter(SceneObject meter)
    {
        var root = meter.Put(Place.UpperRight(36, 150, 360, 240)).Put("root", Place.Fill());
        root.Add<CanvasGroup>();
        root.AddWord("hitCountText", Place.UpperRight(123, 0, 300, 150), "", 126, Palette.Lemon, Letters.Fiery, Align.Right).Leaning(5);
        root.AddWord("hitsText", Place.UpperRight(-9, 78, 120, 60), "", 39, Color.White, Letters.Inked, Align.Left);
        root.AddWord("qualityText", Place.UpperRight(-18, 147, 330, 78), "", 54, Color.White, Letters.Cool).Leaning(5);
    }
}
