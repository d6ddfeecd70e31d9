namespace Arena.Content.Interface.Kit;

public static class ImageParts
{
    /// <summary>A child that shows a sprite.</summary>
    public static Image AddImage(this SceneObject parent, string name, Place place, Sprite? sprite, Color? color = null) =>
        parent.Put(name, place).Add<Image>(image => image.Show(sprite, color));

    /// <summary>Has the object itself show a sprite.</summary>
    public static SceneObject Showing(this SceneObject owner, Sprite sprite, Color? color = null)
    {
        owner.Add<Image>(image => image.Show(sprite, color));
        return owner;
    }

    /// <summary>A gleam runs over the image again and again.</summary>
    public static Image Shining(this Image image)
    {
        image.Object.Add<Shine>();
        return image;
    }

    /// <summary>Has the object play a sound whenever it appears.</summary>
    public static SceneObject Sounding(this SceneObject owner, string sound)
    {
        owner.Add(new SoundOnEnable(sound));
        return owner;
    }

    private static void Show(this Image image, Sprite? sprite, Color? color)
    {
        image.Sprite = sprite;
        image.Color = color ?? Color.White;
    }
}
