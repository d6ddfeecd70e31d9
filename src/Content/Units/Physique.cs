namespace Arena.Content.Units;

/// <summary>How a unit stands, walks, turns and falls. In the order of the idles and of the walk styles.</summary>
public enum Physique
{
    Light,
    Heavy,
    Acrobat,
}
