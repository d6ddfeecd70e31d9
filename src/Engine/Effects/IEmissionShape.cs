namespace Arena.Engine.Effects;

/// <summary>Something that pieces are born on, such as the surface of a body.</summary>
public interface IEmissionShape
{
    /// <summary>Any point of it in the world.</summary>
    Vector3 Pick(RandomSource random);
}
