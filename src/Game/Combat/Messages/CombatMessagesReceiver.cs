namespace Arena.Game.Combat.Messages;

/// <summary>Keeps nothing: what happens while nobody listens is not told later.</summary>
public sealed class CombatMessagesReceiver(IConfigProviderService configProvider) : ICombatMessagesReceiver
{
    public event Action<CombatMessageData>? OnMessageReceived;

    public void BuildMessage(IUnit sender, IUnit handler, CombatMessageType messageType, int eventValue)
    {
        if (OnMessageReceived is not null)
            PushMessage(new(sender, handler, new MessageViewCondition(messageType, handler.Team), eventValue));
    }

    public void BuildMessage(IUnit sender, IUnit handler, IReadOnlyList<DamageAttribute> damageAttributes, IUnit unit, int eventValue)
    {
        var decoder = configProvider.Get<CombatMessagesViewSettings>().TypesDecoder;
        BuildMessage(sender, handler, decoder.GetMessageType(damageAttributes, unit), eventValue);
    }

    public void PushMessage(CombatMessageData messageData) => OnMessageReceived?.Invoke(messageData);
}
