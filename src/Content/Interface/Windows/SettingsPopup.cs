using Arena.Engine.Interface.Layout;
using Arena.Engine.Interface.Pointer;
using Arena.Game.UI.Views.Styles;

namespace Arena.Content.Interface.Windows;

/// <summary>Switches and sliders on the left; languages and the ways to other pages on the right.</summary>
public static class SettingsPopup
{
    private const float Left = 72;
    private const float LeftWidth = 582;
    private const float Right = 762;
    private const float RightWidth = 492;
    private const float LanguagesHeight = 192;

    // The languages' buttons share a fixed room.
    private static readonly float LanguageGap = 48f / Languages.All.Count;
    private static readonly float LanguageHeight = (LanguagesHeight + LanguageGap) / Languages.All.Count - LanguageGap;

    public static readonly Template Template = new("SettingsPopup", Build);

    public static readonly Template LanguageButton = new("LanguageButton", button =>
    {
        var body = button.Put(Place.Center(RightWidth, LanguageHeight)).Put("body", Place.Fill())
            .Showing(PanelSprites.Strip(Color.White, 2));
        var mark = body.Put("mark", Place.Fill()).Showing(PanelSprites.Strip(Inks.Sun, 2));
        mark.AddImage("tick", Place.UpperRight(0, -18, 48, 48), SignIcons.Check, Inks.Green);
        button.Add(new SetLanguageButtonView
        {
            SelectedMark = mark,
            Label = body.AddText("label", Place.Fill(18, 0, 18, 0), "", 33, Inks.Ink),
            SelectButton = button.AsPressable(body),
        });
    });

    private static void Build(SceneObject popup)
    {
        var (panel, close) = popup.AsPopup(ViewSizeType.Medium, PanelSprites.Plate(Inks.Paper, 5), MenuTexts.Settings);
        panel.AddImage("rule", Place.UpperLeft(705, 126, 6, 561), Sprite.Plain, Inks.Sand);
        panel.AddText("language", Place.UpperLeft(Right, 114, RightWidth, 42), "", 27, Inks.OnPaper, Align.Left).Saying(MenuTexts.Language);
        var languages = panel.Put("languages", Place.UpperLeft(Right, 174, RightWidth, LanguagesHeight));
        languages.Add(new ColumnGroup { Spacing = LanguageGap });

        panel.AddText("more", Place.UpperLeft(Right, 438, RightWidth, 42), "", 27, Inks.OnPaper, Align.Left).Saying(MenuTexts.More);
        var buttons = panel.Put("buttons", Place.UpperLeft(Right, 498, RightWidth, 200));
        buttons.Add(new ColumnGroup { Spacing = 24 });
        var camera = AddButton(buttons, "camera", Tone.Blue, SignIcons.Camera, MenuTexts.Camera);
        var privacy = AddButton(buttons, "privacy", Tone.Purple, SignIcons.Information, MenuTexts.Privacy);
        var restore = AddButton(buttons, "restore", Tone.Purple, SignIcons.Again, MenuTexts.Restore);

        // Purchases are part of the saved game, so there is nothing to restore.
        restore.Object.SetActive(false);

        popup.Add(new SettingsPopupView
        {
            SoundsToggleView = AddToggle(panel, 0, SignIcons.Sound, MenuTexts.Sounds),
            MusicToggleView = AddToggle(panel, 1, SignIcons.Music, MenuTexts.Music),
            VibroToggleView = AddToggle(panel, 2, SignIcons.Vibration, MenuTexts.Vibration),
            UnitSpeed = AddSlider(panel, 438, MenuTexts.UnitSpeed),
            CameraSpeed = AddSlider(panel, 579, MenuTexts.CameraSpeed),
            LanguageSelector = languages.Add(new SelectLanguagePanelView { ListParent = languages.Transform }),
            ShowCameraSettings = camera,
            ShowPrivacyPolicyBtn = privacy,
            RestorePurchasesBtn = restore,
            VersionLabel = panel.AddText("version", Place.LowerRight(Left, 27, 1000, 36), "", Letters.Smallest, Inks.OnPaper, Align.Right),
            BackBtn = close,
        });
    }

    private static Button AddButton(SceneObject column, string name, Tone tone, Sprite icon, string phrase) =>
        column.Put(name, Place.Center(RightWidth, 84)).AsButton(tone, "", icon, 33).Saying(phrase).Button;

    private static SettingsToggleView AddToggle(SceneObject panel, int index, Sprite icon, string phrase)
    {
        var row = panel.Put(phrase, Place.UpperLeft(Left, 123 + index * 93, LeftWidth, 72));
        row.AddImage("icon", Place.Left(0, 54, 54), icon);
        row.AddText("name", Place.Fill(78, 0, 180, 0), "", Letters.Large, Inks.Ink, Align.Left).Saying(phrase);
        var toggle = row.Put("switch", Place.Right(6, 150, 51).About(Align.Center));
        var parts = toggle.AsSwitch();
        row.AsPressable(body: null);
        return row.Add(new SettingsToggleView
        {
            Triggers = row.Add<PointerTrigger>(),
            ToggleIcon = parts.Knob,
            OnState = new(new(parts.OnPlace, 0), Color.White),
            OffState = new(new(parts.OffPlace, 0), Color.FromHex(0xE4DEEE)),
            SwitchDuration = 0.5f,
        });
    }

    private static SliderView AddSlider(SceneObject panel, float y, string phrase)
    {
        var row = panel.Put(phrase, Place.UpperLeft(Left, y, LeftWidth, 102));
        row.AddText("name", Place.UpperLeft(0, 0, LeftWidth, 42), "", 27, Inks.Ink, Align.Left).Saying(phrase);
        return row.Put("value", Place.Lower(0, LeftWidth, 54)).AsSliderView(Inks.Ink);
    }
}
