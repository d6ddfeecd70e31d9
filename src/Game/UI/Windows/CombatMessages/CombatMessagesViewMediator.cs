using Arena.Game.Combat.Messages;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.CombatMessages;

/// <summary>Turns what happens in a fight into words over the fighters.</summary>
public sealed class CombatMessagesViewMediator(
     ICombatMessagesReceiver messagesReceiver, IConfigProviderService configProvider,
    IGameFeaturesConfiguration gameFeaturesConfiguration, LanguageController languages)
    : WindowMediator<CombatMessagesViewModel>
{
    protected override void OnEnable()
    {
        Show();
        if (gameFeaturesConfiguration.IsCombatMessagesFeatureEnabled) messagesReceiver.OnMessageReceived += HandleMessage;
    }

    protected override void OnDisable() => messagesReceiver.OnMessageReceived -= HandleMessage;

    private void HandleMessage(CombatMessageData message)
    {
        var settings = configProvider.Get<CombatMessagesViewSettings>();
        if (settings.GetViewSettings(message.Condition) is not { } look) return;

        // A unit that is its own sender has no hit direction.
        var hitDirection = (message.Handler.Body.ColliderCenter - message.Sender.Body.ColliderCenter).NormalizedOrZero();
        var position = message.Handler.Animator.GetBone(settings.SpawnLabelOnUnitBone).Position;
        SpawnLabel(look with { MessageFormat = languages.Translate(look.MessageFormat) }, message.Value, position, hitDirection);
    }

    private void SpawnLabel(MessageViewSettings look, int value, Vector3 position, Vector3 hitDirection)
    {
        var label = new CombatMessageViewModel();
        ViewModel.CreateMessage.Execute(label);
        label.Setup.Execute(look, value, position, hitDirection);
        label.Move.Execute();
    }
}
