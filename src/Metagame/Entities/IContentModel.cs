namespace Arena.Common.Metagame.Entities;

/// <summary>Grants contents: every reward, purchase and drop ends here.</summary>
public interface IContentModel
{
    void ApplyContent(Game game, IEnumerable<IContent> contents);
    void ApplyContent(Game game, IContent content);

    /// <summary>False for a hero or a skill that the configuration hides or lacks.</summary>
    bool CanApply(IContent content);
}
