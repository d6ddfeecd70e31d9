using Arena.Game.Combat.Messages;
using Arena.Game.Foundation.Localization;
using Arena.Game.UI.Views.Messages;

namespace Arena.Game.UI.Mediators;

/// <summary>Turns what happens in a fight into words over the fighters.</summary>
public sealed class CombatMessagesViewMediator(
    IWindowModelsFactory windowModelsFactory, ICombatMessagesReceiver messagesReceiver, IConfigProviderService configProvider,
    IGameFeaturesConfiguration gameFeaturesConfiguration, LanguageController languages)
    : IViewMediator, INeedInitialize
{
    private CombatMessagesViewModel _messagesViewModel = null!;

    public void Initialize()
    {
        _messagesViewModel = windowModelsFactory.Build<CombatMessagesViewModel>(asSingle: true);
        _messagesViewModel.TryShow.AddListener(_ => Enable());
        _messagesViewModel.Hide.AddListener(_ => Disable());
    }

    public void Enable()
    {
        Disable();
        _messagesViewModel.Show.Execute(null);
        if (gameFeaturesConfiguration.IsCombatMessagesFeatureEnabled) messagesReceiver.OnMessageReceived += HandleMessage;
    }

    public void Disable() => messagesReceiver.OnMessageReceived -= HandleMessage;

    private void HandleMessage(CombatMessageData message)
    {
        var settings = configProvider.Get<CombatMessagesViewSettings>();
        if (settings.GetViewSettings(message.Condition) is not { } look) return;

        // Who reports of himself was hit from nowhere.
        var hitDirection = (message.Handler.Body.ColliderCenter - message.Sender.Body.ColliderCenter).NormalizedOrZero();
        var position = message.Handler.Animator.GetBone(settings.SpawnLabelOnUnitBone).Position;
        SpawnLabel(look with { MessageFormat = languages.Translate(look.MessageFormat) }, message.Value, position, hitDirection);
    }

    private void SpawnLabel(MessageViewSettings look, int value, Vector3 position, Vector3 hitDirection)
    {
        var label = new CombatMessageViewModel();
        _messagesViewModel.CreateMessage.Execute(label);
        label.Setup.Execute(look, value, position, hitDirection);
        label.Move.Execute();
    }
}
