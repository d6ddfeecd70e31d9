namespace Arena.Game.Foundation.Pools;

/// <summary>Interface elements below a rectangle. A new one is listed at once, so clearing reaches it during its first use.</summary>
public class UiPool<T> : SimplePool<T> where T : Component
{
    public Rectangle? ParentRect { get; set; }

    protected override T Instantiate()
    {
        var instance = Template.Build(World, ParentRect?.Object).Require<T>();
        List(instance);
        return instance;
    }
}

public sealed class TextPool : UiPool<Label>;

public sealed class ImagePool : UiPool<Image>;
