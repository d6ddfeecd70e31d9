namespace Arena.Engine.Interface;

/// <summary>Short words for writing templates of windows.</summary>
public static class Building
{
    /// <summary>Gives the object itself a rectangle. Begin every template with it.</summary>
    public static SceneObject Put(this SceneObject owner, Place place)
    {
        owner.Add<Rectangle>(place.Apply);
        return owner;
    }

    /// <summary>A new child with a rectangle.</summary>
    public static SceneObject Put(this SceneObject parent, string name, Place place) => new SceneObject(parent, name).Put(place);

    public static Rectangle Rectangle(this SceneObject owner) => owner.Require<Rectangle>();
}
