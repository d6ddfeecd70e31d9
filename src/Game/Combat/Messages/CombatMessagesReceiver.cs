/*
 * Turns events of a fight into message data and hands it to the listeners at once. Hits described
 * by attributes first get their type from the decoder in the settings, then go the same way as
 * events whose type is known.
 */
namespace Arena.Game.Combat.Messages;

/// <summary>Keeps nothing: what happens while nobody listens is not told later.</summary>
public sealed class CombatMessagesReceiver(IConfigProviderService configProvider) : ICombatMessagesReceiver
{
    public event Action<CombatMessageData>? OnMessageReceived;

    public CombatMessagesViewSettings MessagesViewSettings => configProvider.Get<CombatMessagesViewSettings>();

    public void BuildMessage(IUnit sender, IUnit handler, CombatMessageType messageType, int eventValue)
    {
        // The receiving side, not the sender's, goes into the condition that decides the look.
        if (OnMessageReceived is not null)
            PushMessage(new(sender, handler, GetCondition(handler.Team, messageType), eventValue));
    }

    /// <summary>
    /// The decoder checks its conditions against the unit, while the message shows over the
    /// handler.
    /// </summary>
    public void BuildMessage(IUnit sender, IUnit handler, IReadOnlyList<DamageAttribute> damageAttributes, IUnit unit, int eventValue)
    {
        var decoder = MessagesViewSettings.TypesDecoder;
        BuildMessage(sender, handler, decoder.GetMessageType(damageAttributes, unit), eventValue);
    }

    public MessageViewCondition GetCondition(UnitType unitType, CombatMessageType messageType) => new(messageType, unitType);

    public void PushMessage(CombatMessageData messageData) => OnMessageReceived?.Invoke(messageData);
}
