namespace Arena.Content.Effects;

/// <summary>For the attacks of the Conductor.</summary>
public static class StormEffects
{
    /// <summary>Play it on the floor.</summary>
    public static readonly EffectRecipe Lightning = new("lightning",
        new EffectPart
        {
            Shape = EffectShapes.Cracks, Paint = Paints.Scar, Face = PieceFace.Floor, Size = 0.8f, From = 0.6f, Pop = 0.05f, Life = 0.9f,
            Fades = 0.5f,
        },
        new EffectPart
        {
            Shape = EffectShapes.JaggedRing, Paint = Paints.Storm, Face = PieceFace.Floor, Size = 1.3f, From = 0.3f, Pop = 0.16f,
            Life = 0.26f, Opens = 0,
        },
        new EffectPart
        {
            Shape = EffectShapes.Bolt, Paint = Paints.Storm, Count = 13, Wide = 0.1f, High = 8, Size = 0.72f, SizeVary = 0.2f,
            From = 1, To = 0.4f, Life = 0.2f, LifeVary = 0.3f, IsUpright = true,
        },
        new EffectPart { Shape = EffectShapes.HugeStar, Paint = Paints.Storm, Size = 0.62f, To = 0.8f, Life = 0.14f, Near = 0.5f },
        HitEffects.Shards(7, Paints.ColdShard, 0.05f, 4) with { Start = 0.4f, Speed = 5, Drag = 5, Life = 0.3f, Near = 0 });
}
