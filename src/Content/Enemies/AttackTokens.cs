using Arena.Game.Levels.Brain;

namespace Arena.Content.Enemies;

/// <summary>How many enemies may attack at a time. The others wait, which is what makes a crowd fair.</summary>
public static class AttackTokens
{
    public static readonly BotGroupId Melee = new("melee"), Ranged = new("ranged"), Heavy = new("heavy"), Boss = new("boss");

    public static BotGroupsList Usual { get; } = Of("usual", attackers: 2);

    public static BrainConfig Gentle { get; } = Of("gentle", attackers: 1);

    /// <summary>For many weak ones, who would only stand about otherwise.</summary>
    public static BotGroupsList Mob { get; } = Of("mob", attackers: 3);

    /// <summary>Those who throw don't wait for each other.</summary>
    public static BotGroupsList Barrage { get; } = Of("barrage", attackers: 3, marksmen: 2);

    private static BotGroupsList Of(string name, int attackers, int marksmen = 1) => new()
    {
        AssetName = name,
        MaxAttackers = attackers,
        GroupNames = [Boss.ToString(), Heavy.ToString(), Melee.ToString(), Ranged.ToString()],
        TickRate = 0.25f,
        BaseGroupConfigs =
        [
            new() { GroupId = Boss, Priority = 3, MaxAttackers = 1, TokenCooldown = 0.5f, TakeBackTokenCooldown = 0.3f },

            // They don't queue behind the light ones, but take turns: two hammers in a row would keep the hero down for good.
            new() { GroupId = Heavy, Priority = 2, MaxAttackers = 1, TokenCooldown = 2.5f, TakeBackTokenCooldown = 0.3f },
            new() { GroupId = Melee, Priority = 1, MaxAttackers = attackers, TokenCooldown = 1, TakeBackTokenCooldown = 0.5f },
            new() { GroupId = Ranged, MaxAttackers = marksmen, TokenCooldown = 2, TakeBackTokenCooldown = 1 },
        ],
    };
}
