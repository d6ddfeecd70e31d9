/*
 * Decides for a level whether a meta game is shown; the conditions here ignore the level and give
 * a fixed answer.
 */
namespace Arena.Game.AfterLevel;

public interface IShowMetaCondition
{
    bool TryShow(int level);
}

public record ConstantMetaCondition(bool IsShown) : IShowMetaCondition
{
    public bool TryShow(int level) => IsShown;
}

public sealed record CasesMetaCondition() : ConstantMetaCondition(true);

public sealed record ChestsMetaCondition() : ConstantMetaCondition(true);
