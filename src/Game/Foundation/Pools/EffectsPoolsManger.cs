namespace Arena.Game.Foundation.Pools;

public sealed class EffectsPoolsManger : AbstractPoolsManager<AbstractPoolableElement>, IEffectsPoolsManger
{
    private readonly World _world;

    public EffectsPoolsManger(World world, EffectsDictionaryStorage storage) : base(world)
    {
        _world = world;
        foreach (var effect in storage.List)
            foreach (var template in effect.Templates)
                AddTemplate(ClassOf(template), effect.Tag, template, holder => new(holder, Make, keepsWorldPlace: true));
    }

    // A template is a recipe, so only building it tells what it holds.
    private Type ClassOf(Template template)
    {
        var sample = template.Build(_world);
        sample.Destroy();
        return sample.Require<EffectPoolableElement>().GetType();
    }

    private PooledComponent Make(Template template, SceneObject holder) => template.Build(_world, holder).Require<EffectPoolableElement>();
}

/// <summary>The effects of the game by their tags.</summary>
public sealed class EffectsDictionaryStorage : AuthoredAsset
{
    public List<EffectContainer> List { get; set; } = [];
}

/// <summary>One of the templates is drawn for each new effect. Each has an <see cref="EffectPoolableElement"/>.</summary>
public sealed record EffectContainer(string Tag, params IReadOnlyList<Template> Templates);
