namespace Arena.Content.Interface.Kit;

public static class CheckBoxes
{
    /// <summary>A white box to click, and its tick, which is switched off. Best at 60 x 60.</summary>
    public static (Button Button, SceneObject Mark) AsCheckBox(this SceneObject owner)
    {
        var size = owner.Rectangle().Height;
        var box = owner.Put("box", Place.Fill()).Showing(PanelSprites.Plate(Color.White, 3, 0.08f, Print.FineLine));
        var mark = box.AddImage("mark", Place.Center(size * 1.1f, size * 1.1f, size * 0.14f, size * 0.12f), SignIcons.Check, Inks.Green);
        mark.Object.SetActive(false);
        return (owner.AsPressable(box), mark.Object);
    }
}
