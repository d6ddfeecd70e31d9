using Arena.Engine.Interface.Clips;
using Arena.Game.Tutorial;

namespace Arena.Content.Interface.Windows;

/// <summary>One skill in the tree.</summary>
public static class SkillNode
{
    public const float Size = 96;

    public static readonly Template Template = new("SkillNode", Build);

    private static readonly InterfaceClip LevelUp = new InterfaceClip("level up", 0.45f)
        .Scale("node", Curve.Smooth((0, 1), (0.1f, 1.35f), (0.3f, 0.95f), (0.45f, 1)))
        .Activity("burst", Curve.Linear((0.42f, 1), (0.44f, 0)))
        .Scale("burst", Curve.Smooth((0, 0.5f), (0.14f, 1.1f), (0.44f, 0.6f)))
        .Turn("burst", Curve.Linear((0, 0), (0.45f, 40)));

    private static void Build(SceneObject slot)
    {
        var burst = slot.Put(Place.Center(Size, Size))
            .AddImage("burst", Place.Fill(-Size * 0.6f), PanelSprites.Star(Inks.Lemon, 11, 0.35f));
        burst.Object.Sounding(Sfx.UiPurchase).SetActive(false);
        var body = slot.Put("node", Place.Fill()).Put("body", Place.Fill());
        var frame = body.AddImage("frame", Place.Fill(), SkillsSprites.Selection(0.1f), Inks.Paper);
        var icon = body.AsSkillIcon(SkillsSprites.Node);
        var fill = body.AddImage("fill", Place.Fill(), SkillsSprites.NodeFace, Tone.Blue.Main);
        (fill.Fill, fill.FillAmount) = (FillKind.FromBelow, 0);
        icon.SkillIcon.Object.SiblingIndex = fill.Object.SiblingIndex;
        icon.UnavailableMark = body.AddImage("lock", Place.LowerRight(-6, -6, 39, 39), ThingIcons.Lock, Color.FromHex(0xD9CDF0)).Object;
        var upgrade = body.AddImage("upgrade", Place.UpperRight(-18, -15, 39, 39), PanelSprites.Badge(Inks.Green));
        upgrade.Object.AddImage("plus", Place.Fill(7), SignIcons.Plus);
        slot.AsTutorialTarget(TutorialTargetObjectTag.SkillSlot, body);
        slot.Add(new SkillView
        {
            Button = slot.AsPressable(body),
            ActiveSkillFrame = frame.Object,
            SkillIconView = icon,
            SkillLevelUpBackground = fill,
            SkillLevelUpAnimation = slot.Add<ClipPlayer>().Add(LevelUp),
            SkillUpgradeIndicator = upgrade.Object,
            LevelText = body.AddWord("level", Place.Lower(0, Size, 30), "", Letters.Normal, Color.White, Letters.Inked),
            AvailableSkillLinkColor = Inks.Sun,
            UnavailableSkillLinkColor = Tone.Dim.Main,
        });
    }
}
