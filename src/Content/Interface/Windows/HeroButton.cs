using Arena.Game.Tutorial;

namespace Arena.Content.Interface.Windows;

/// <summary>One hero in the strip of the skills screen.</summary>
public static class HeroButton
{
    public const float Size = 129;

    public static readonly Template Template = new("HeroButton", Build);

    private static void Build(SceneObject button)
    {
        var body = button.Put(Place.Center(Size, Size)).Put("body", Place.Fill());
        var back = body.AddImage("back", Place.Fill(), SkillsSprites.Selection(0.06f));
        var icon = body.AddImage("icon", Place.Fill(), null);
        var level = body.Put("level", Place.LowerLeft(-9, -9, 54, 36));
        var progress = body.Put("progress", Place.Lower(-9, Size - 12, 24));
        var badge = body.Put("badge", Place.UpperRight(-15, -15, 42, 42));
        badge.AsBadge("!", Inks.Coral);
        button.AsTutorialTarget(TutorialTargetObjectTag.HeroSlot);
        button.Add(new CharacterSelectButtonView
        {
            SelectButton = button.AsPressable(body),
            IconImage = icon,
            Back = back,
            SelectedColor = Inks.Sun,
            DefaultColor = Color.Clear,
            LevelRoot = level,
            LevelLabel = level.AsTag("", Inks.Plum, Color.White),
            UpgradeIndicator = badge,
            DnaProgressView = progress.Add(new ProgressView
            {
                ProgressImage = progress.AsBar(Inks.Teal, Tone.Blue.Second).Value,
                Label = progress.AddWord("label", Place.Fill(), "", Letters.Smallest, Color.White, Letters.Inked),
            }),
        });
    }
}
