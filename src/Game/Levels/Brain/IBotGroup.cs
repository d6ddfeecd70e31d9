/*
 * The brain's view of a group: at each tick it calls TakeBackTokens, then DistributeTokens with
 * what the common limit still allows.
 */
namespace Arena.Game.Levels.Brain;

public interface IBotGroup
{
    BotGroupId GroupId { get; }
    int SentToBotTokens { get; }
    int FreeTokens { get; }
    int Priority { get; }
    bool IsEmpty { get; }
    void SetConfig(IBotGroupConfig config);
    void DistributeTokens(int allowed);
    void TakeBackTokens();
    void ForceTakeBackTokens();
    void TakeBackToken(IAttackToken? token);
    void RegisterBot(IBot bot);
    void RemoveBot(IBot bot);
}
