namespace Arena.Game.Skills.Usage;

/// <summary>The pictures on a hero's buttons.</summary>
public sealed class SkillsResources : AuthoredAsset
{
    public List<SkillResource> ResourcesList { get; set; } = [];

    /// <param name="key">A family of skills.</param>
    public SkillResource? GetResource(string key) => ResourcesList.Find(resource => resource.Model.SkillFamily == key);
}
