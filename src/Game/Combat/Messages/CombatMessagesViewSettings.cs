namespace Arena.Game.Combat.Messages;

/// <summary>Which events of a fight are put into words, and how the words look.</summary>
public sealed class CombatMessagesViewSettings : AuthoredAsset
{
    /// <summary>Words start here on the unit that they are about.</summary>
    public Bone SpawnLabelOnUnitBone { get; set; } = Bone.Chest;

    public CombatMessageType AvailableTypes { get; set; }
    public CombatMessageTypeDecoder TypesDecoder { get; set; } = new();
    public MessageViewSettings DefaultView { get; set; } = new();

    /// <summary>The first one whose condition covers a message gives its look.</summary>
    public List<MessageView> ViewSettingsMap { get; set; } = [];

    /// <summary>Null for messages that are not shown at all.</summary>
    public MessageViewSettings? GetViewSettings(MessageViewCondition condition) =>
        IsMessageTypeAllowed(condition.CombatMessageType) ? FindSettings(condition) ?? DefaultView : null;

    public bool IsMessageTypeAllowed(CombatMessageType messageType) => (messageType & ~AvailableTypes) == 0;

    public MessageViewSettings? FindSettings(MessageViewCondition condition)
    {
        foreach (var view in ViewSettingsMap)
            if (view.Condition.Covers(condition))
                return view.Settings;
        return null;
    }
}

public sealed record MessageView(MessageViewCondition Condition, MessageViewSettings Settings);
