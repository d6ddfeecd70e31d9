/*
 * Blends named colours and numbers of one material between two presets, and can read them back as
 * preset entries. Prepare and SetVisual of the base class lead to Blend, which writes straight
 * into the material.
 */
namespace Arena.Game.Foundation.Visuals;

/// <summary>Entries are paired by their position; the next preset names the property.</summary>
public sealed class MaterialsSwitcher : VisualSwitcher<MaterialPreset>
{
    public required Material Material { get; init; }

    public void SetColor(string field, Color color) => Material.Set(field, color);
    public void SetFloat(string field, float value) => Material.Set(field, value);

    public MaterialColor[] GetColorFields(params string[] fields) =>
        Array.ConvertAll(fields, field => new MaterialColor(field, Material.GetColor(field)));

    public MaterialFloat[] GetFloatFields(params string[] fields) =>
        Array.ConvertAll(fields, field => new MaterialFloat(field, Material.GetFloat(field)));

    protected override void Blend(float share)
    {
        // Zip stops at the shorter list: with three entries before and two after, two are blended,
        // and an empty preset on either side changes nothing.
        foreach (var (from, to) in Prev.Colors.Zip(Next.Colors)) SetColor(to.ColorField, Color.Lerp(from.Color, to.Color, share));
        foreach (var (from, to) in Prev.Floats.Zip(Next.Floats)) SetFloat(to.FloatField, float.Lerp(from.Value, to.Value, share));
    }
}
