namespace Arena.Game.Combat.Messages;

/// <summary>Takes notes of a fight for the words that float over it.</summary>
public interface ICombatMessagesReceiver
{
    event Action<CombatMessageData>? OnMessageReceived;

    /// <param name="sender">Whom the event is credited to.</param>
    /// <param name="handler">Over whom it shows.</param>
    /// <param name="messageType">What happened.</param>
    /// <param name="eventValue">The number to show.</param>
    void BuildMessage(IUnit sender, IUnit handler, CombatMessageType messageType, int eventValue);

    /// <summary>The marks of the hit tell what happened to the unit.</summary>
    void BuildMessage(IUnit sender, IUnit handler, IReadOnlyList<DamageAttribute> damageAttributes, IUnit unit, int eventValue);
}

public sealed record CombatMessageData(IUnit Sender, IUnit Handler, MessageViewCondition Condition, int Value)
{
    public override string ToString() => $"{Condition.UnitReceiver} handle {Condition.CombatMessageType} with value {Value}";
}

/// <summary>Decides the look of a message: what happened, and to which side.</summary>
public readonly record struct MessageViewCondition(CombatMessageType CombatMessageType, UnitType UnitReceiver)
{
    /// <summary>What is written down for several kinds of messages holds for each of them.</summary>
    public bool Covers(MessageViewCondition other) =>
        (other.CombatMessageType & ~CombatMessageType) == 0 && other.UnitReceiver == UnitReceiver;
}
