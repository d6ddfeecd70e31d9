/*
 * Lays out the debug panel: a trigger button at the edge with an error badge on it, and a sheet
 * that holds the panel. DebugPanelView receives the parts that it works with, while DebugRows
 * fills the list by itself once it is added.
 */
using Arena.Engine.Interface.Pointer;
using Arena.Game.Services.Cheats;

namespace Arena.Content.Services;

/// <summary>The testers' panel at the left edge. It speaks English only.</summary>
public static class DebugPanelSheet
{
    public static readonly Template Template = new("DebugPanel", Build);

    private static void Build(SceneObject root)
    {
        var trigger = root.Put(Place.Fill()).Put("trigger", Place.Left(18, 72, 66, -240))
            .AsButton(Tone.Purple, "F1", fontSize: Letters.Large);
        // A child of the trigger and not of the sheet, so it doesn't depend on the sheet being
        // shown.
        var errors = trigger.Button.Object.Put("errors", Place.UpperRight(-21, -21, 45, 45)).AsBadge("", Inks.Coral);
        var sheet = root.Put("sheet", Place.Fill());
        sheet.Add<PointerBlocker>();
        var panel = sheet.Put("panel", Place.Left(Screens.Margin, 990, 936, -36))
            .Showing(PanelSprites.Plate(Inks.Paper, 2)).Entering(Align.Left);
        panel.AddWord("title", Place.UpperLeft(30, -51, 420, 102), "DEBUG", 78, Inks.Lemon, Letters.FieryRimmed, Align.Left).Leaning(2.5f);
        // The margins leave 990 - 72 = 918 for the rows, just what the two columns of buttons in
        // DebugRows take up: 474 + 444.
        panel.Put("rows", Place.Fill(36, 72, 36, 24)).Add<DebugRows>();
        root.Add(new DebugPanelView
        {
            Sheet = sheet,
            CloseButton = panel.AddCloseButton(),
            FrameRateLabel = panel.AddText("frameRate", Place.UpperRight(96, 15, 450, 42), "", Letters.Normal, Inks.OnPaper, Align.Right),
            Trigger = trigger.Button,
            ErrorCount = errors,
        });
    }
}
