/*
 * Lays out one sheet with samples of the kit's buttons, icons, discs, bars, panels and lettering,
 * so that a change to the kit can be judged in one picture. Opening Template runs Build, which
 * paints the page and then calls one Add method for each band of the sheet. Positions are fixed
 * numbers measured from the upper left corner through At, so a larger sample or a longer table can
 * run into its neighbours. The two tables at the top give both the content and, by their order,
 * the places.
 */
using Arena.Content.Interface.Kit;
using Arena.Content.Interface.Kit.Icons;
using Arena.Engine.Input;
using Arena.Engine.Interface;
using Arena.Engine.Maths;

namespace Arena.Gallery;

/// <summary>One of everything in the kit.</summary>
internal static class InterfaceKit
{
    /// <summary>
    /// The index sets the column. Six entries end at 45 + 5 * 225 + 195 = 1365; a seventh would
    /// reach 1590 and run into the favoured button, which begins at 1440.
    /// </summary>
    private static readonly (string Word, Tone Tone)[] Tones =
    [
        ("START", Tone.CallToAction), ("SKILLS", Tone.Blue), ("UNLOCK", Tone.Green),
        ("LEAVE", Tone.Red), ("OFFER", Tone.Purple), ("LOCKED", Tone.Locked),
    ];

    /// <summary>
    /// With 22 columns these 43 icons fill two rows and leave one place free. A third row would
    /// begin at 285 + 2 * 84 = 453 and reach down to 516, into the discs below.
    /// </summary>
    private static readonly Sprite[] Icons =
    [
        MoveIcons.Fist, MoveIcons.Uppercut, MoveIcons.Kick, MoveIcons.Spin,
        MoveIcons.Dash, MoveIcons.Bolt, MoveIcons.Slam, MoveIcons.Shield,
        ThingIcons.Coin, ThingIcons.Shard, ThingIcons.Lock, SignIcons.Gear,
        SignIcons.Pause, SignIcons.Play, SignIcons.Home, ThingIcons.Shop, SignIcons.Back,
        SignIcons.Next, SignIcons.Close, SignIcons.Plus,
        SignIcons.Check, SignIcons.Film, ThingIcons.Clock, SignIcons.Sound,
        SignIcons.Music, SignIcons.Vibration, SignIcons.Camera, ThingIcons.Boss, ThingIcons.Gift,
        ThingIcons.SkillTree, SignIcons.Globe, SignIcons.Again, SignIcons.Leave,
        ThingIcons.Cup, SignIcons.NoFilm, SignIcons.Information, SignIcons.Warning,
        SignIcons.Hand, MoveIcons.Eye, MoveIcons.Web, ThingIcons.Gadget, ThingIcons.Case, ThingIcons.Pile(3, 2),
    ];

    public static readonly Template Template = new("Kit", Build);

    private static void Build(SceneObject sheet)
    {
        // The page fills the whole sheet, so it goes in before everything that has to stand on it.
        sheet.Put(Place.Fill()).Showing(PageSprites.Violet);
        AddButtons(sheet);
        AddIcons(sheet);
        AddDiscs(sheet);
        AddBars(sheet);
        AddPanels(sheet);
        AddWords(sheet);
    }

    private static void AddButtons(SceneObject sheet)
    {
        for (var i = 0; i < Tones.Length; i++)
        {
            // Both sizes share the tone, the word and the left edge, so they can be compared in
            // columns: index 2 puts UNLOCK at 45 + 2 * 225 = 495 in both rows.
            sheet.Put($"large{i}", At(45 + i * 225, 48, 195, 99)).AsButton(Tones[i].Tone, Tones[i].Word, fontSize: 38);
            sheet.Put($"small{i}", At(45 + i * 225, 177, 195, 63)).AsButton(Tones[i].Tone, Tones[i].Word, fontSize: 27);
        }

        sheet.Put("favoured", At(1440, 48, 240, 99)).AsButton(Tone.CallToAction, "FAVOUR", SignIcons.Play, 36).Favoured();
        sheet.Put("price", At(1434, 177, 186, 63)).AsButton(Tone.Green, "4,250", ThingIcons.Coin, 30);
        sheet.Put("gear", At(1665, 177, 63, 63)).AsButton(Tone.Purple, icon: SignIcons.Gear);
        sheet.Put("close", At(1752, 177, 63, 63)).AsButton(Tone.Red, icon: SignIcons.Close);
        sheet.Put("back", At(1740, 54, 84, 78)).AsButton(Tone.Purple, icon: SignIcons.Back);
    }

    private static void AddIcons(SceneObject sheet)
    {
        const int columns = 22;
        for (var i = 0; i < Icons.Length; i++)
        {
            // The tint is chosen by comparing the sprite, not its index, so the table can be put
            // in another order without losing the red one.
            var isRed = Icons[i] == ThingIcons.Boss;
            // The remainder gives the column and the whole quotient the row: icon 25 stands in
            // column 3 of row 1, at x = 39 + 3 * 84 = 291 and y = 285 + 84 = 369.
            sheet.AddImage($"icon{i}", At(39 + i % columns * 84, 285 + i / columns * 84, 63, 63), Icons[i], isRed ? Inks.Coral : null);
        }
    }

    private static void AddDiscs(SceneObject sheet)
    {
        sheet.Put("attack", At(45, 510, 144, 144)).AsDisc(Tone.Red, MoveIcons.Fist);
        sheet.Put("kick", At(228, 528, 114, 114)).AsDisc(Tone.Blue, MoveIcons.Kick);
        var cooling = sheet.Put("spin", At(381, 528, 114, 114)).AsDisc(Tone.Purple, MoveIcons.Spin);
        // No fight runs here to count the cooldown down, so the fill and the number are set by
        // hand to freeze one moment of it.
        cooling.Cool(true);
        cooling.CooldownImage.FillAmount = 0.38f;
        cooling.CooldownText.Text = "3";
        var ultimate = sheet.Put("bolt", At(552, 528, 108, 108));
        ultimate.AddSparks();
        ultimate.AsDisc(Tone.CallToAction, MoveIcons.Bolt);
        ultimate.AddKeyCap(Key.U);
        sheet.Put("locked", At(717, 528, 114, 114)).AsDisc(Tone.Locked, ThingIcons.Lock);
        sheet.Put("stick", At(870, 492, 180, 180)).AsStick();
    }

    private static void AddBars(SceneObject sheet)
    {
        sheet.Put("on", At(1110, 510, 111, 48)).AsToggle(isOn: true);
        sheet.Put("off", At(1110, 594, 111, 48)).AsToggle();
        sheet.Put("slider", At(1278, 504, 240, 54)).AsSlider().Value = 0.6f;
        // The trail is set further than the value, 0.7 against 0.55, so that the strip between the
        // two can be seen.
        var bar = sheet.Put("bar", At(1278, 603, 240, 27)).AsBar(Tone.Green.Main, Tone.Green.Second);
        (bar.Value.FillAmount, bar.Trail.FillAmount) = (0.55f, 0.7f);
        var blocks = sheet.Put("blocks", At(1578, 516, 270, 21)).AsBlocks(5, Inks.Sun, Inks.Orange);
        // Spreads 3.4 blocks over five: the clamp turns 3.4, 2.4, 1.4, 0.4 and -0.6 into 1, 1, 1,
        // 0.4 and 0, so full, partly full and empty blocks appear together.
        for (var i = 0; i < blocks.Length; i++) blocks[i].FillAmount = Math.Clamp(3.4f - i, 0, 1);
        sheet.Put("badge", At(1788, 603, 39, 39)).AsBadge("3", Inks.Coral);
    }

    private static void AddPanels(SceneObject sheet)
    {
        var paper = sheet.Put("paper", At(60, 795, 390, 240)).Showing(PanelSprites.Plate(Inks.Paper, 3));
        const string text = "Long text stands on paper, <color=#BF2F58>ink on cream</color>, never on the 3D picture.";
        paper.AddText("text", Place.Fill(36), text, 25.5f, Inks.Ink, Align.UpperLeft).Wraps = true;
        sheet.AddImage("pane", At(510, 738, 246, 297), PanelSprites.Pane(Inks.Violet, Inks.Dusk, 4, rays: 0.2f));
        // The turn goes to the parent of what AsTag returns, so that whatever hangs under that
        // parent tilts together by 3 degrees.
        sheet.Put("caption", At(498, 732, 165, 42)).AsTag("SKY HOOK", Inks.Sun, Inks.Ink).Transform.Parent!.LocalRotation = Turned(3);
        sheet.Put("discount", At(1200, 726, 117, 117)).AsDiscount("-60%");
        sheet.AddImage("speed", At(1290, 870, 234, 165), PanelSprites.Pane(Inks.Coral, Inks.Orange, 8, rays: 0.3f));
    }

    private static void AddWords(SceneObject sheet)
    {
        sheet.AddWord("perfect", At(816, 888, 420, 96), "PERFECT!", 69, Inks.Lemon, Letters.FieryRimmed).Leaning(5);
        sheet.AddWord("hit", At(816, 990, 420, 60), "Удар! 128", 39, Color.White, Letters.Inked);
        Color[] colors =
        [
            Inks.Ink, Inks.Night, Inks.Plum, Inks.Violet, Inks.Dusk,
            Inks.Coral, Inks.Orange, Inks.Sun, Inks.Green, Inks.Teal,
            Inks.Mint, Inks.Paper, Inks.Sand, Inks.Grey, Color.White,
        ];
        // Five to a row: index 7 is in column 2 of row 1, at x = 1692 and y = 789. The 15 colours
        // end at y = 886, just above the word at 912; a fourth row would cover it.
        for (var i = 0; i < colors.Length; i++)
            sheet.AddImage($"color{i}", At(1578 + i % 5 * 57, 732 + i / 5 * 57, 40, 40), PanelSprites.Plate(colors[i], i, 0, 4.5f));
        // The number in the sample is two thirds of the font size passed: 51 gives 34, and 30
        // gives 20 in the next line. Change both together.
        sheet.AddWord("display", At(1572, 912, 320, 54), "Display 34", 51, Color.White, alignment: Align.Left);
        sheet.AddText("reading", At(1572, 966, 320, 42), "Text 20 Настройки Ρυθμίσεις", 30, Color.White, Align.Left);
        sheet.AddText("smallest", At(1572, 1008, 320, 36), "Smallest 15 units العربية", Letters.Smallest, Inks.OnViolet, Align.Left);
    }

    private static Place At(float x, float y, float width, float height) => Place.UpperLeft(x, y, width, height);
    /// <summary>
    /// The quaternion wants radians, hence the conversion. Turning about Z keeps the object flat in
    /// the plane of the sheet.
    /// </summary>
    private static Quaternion Turned(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * Angles.ToRadians);
}
