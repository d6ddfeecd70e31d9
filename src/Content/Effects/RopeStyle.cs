namespace Arena.Content.Effects;

/// <summary>The colours and the thickness of a hero's lines.</summary>
/// <param name="Tone">Of the strand in front.</param>
/// <param name="Shade">Of the other one.</param>
public sealed record RopeStyle(EffectColor Tone, EffectColor Shade, float Width)
{
    public static readonly RopeStyle Silk = new(EffectColor.FromHex(0xF4F6FF), EffectColor.FromHex(0xB9B6DC), 0.03f);
    public static readonly RopeStyle Streamer = new(EffectColor.FromHex(0xFFD93B), EffectColor.FromHex(0xFF3D8B), 0.04f);
    public static readonly RopeStyle Hawser = new(EffectColor.FromHex(0xD9A05B), EffectColor.FromHex(0x8A5630), 0.075f);
}
