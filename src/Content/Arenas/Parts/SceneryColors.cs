namespace Arena.Content.Arenas.Parts;

/// <summary>Colours that many parts share.</summary>
internal static class SceneryColors
{
    public static readonly Paint Dark = 0x3A2F4A;
    public static readonly Paint Steel = 0x8FA3B8;
    public static readonly Paint Slate = 0x44506A;
    public static readonly Paint Wood = 0xC88B4A;
    public static readonly Paint OldWood = 0x4A2418;
    public static readonly Paint Cream = 0xF0D9B0;
    public static readonly Paint Brass = 0xF2C14E;
    public static readonly Paint Tyre = 0x2B2233;
}
