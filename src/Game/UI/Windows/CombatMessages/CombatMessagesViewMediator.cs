using Arena.Game.Combat.Messages;
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.CombatMessages;

/// <summary>Turns what happens in a fight into words beside the fighters. Their faces and bars stay free.</summary>
public sealed class CombatMessagesViewMediator(
    ICombatMessagesReceiver messagesReceiver, IConfigProviderService configProvider,
    IGameFeaturesConfiguration gameFeaturesConfiguration, LanguageController languages, World world)
    : WindowMediator<CombatMessagesViewModel>
{
    /// <summary>Words about one fighter lie in rows below each other, left and right in turn.</summary>
    private const int Rows = 3;

    /// <summary>In metres.</summary>
    private const float RowHeight = 0.3f;

    /// <summary>From the fighter's middle to where a word starts, in metres: two at once must be readable as two.</summary>
    private const float StartAside = 0.3f;

    /// <summary>After so many seconds the upper places are free again.</summary>
    private const float FreeAfter = 0.7f;

    private readonly Dictionary<IUnit, (int Count, double Time)> _latest = [];
    private (CombatMessageData? Message, double Time) _last;

    protected override void OnEnable()
    {
        Show();
        if (gameFeaturesConfiguration.IsCombatMessagesFeatureEnabled) messagesReceiver.OnMessageReceived += HandleMessage;
    }

    protected override void OnDisable()
    {
        messagesReceiver.OnMessageReceived -= HandleMessage;
        _latest.Clear();
        _last = default;
    }

    private void HandleMessage(CombatMessageData message)
    {
        var settings = configProvider.Get<CombatMessagesViewSettings>();
        if (settings.GetViewSettings(message.Condition) is not { } look || IsToldAgain(message)) return;

        var (position, way) = (message.Handler.Animator.GetBone(settings.SpawnLabelOnUnitBone).Position, Vector3.Zero);

        // What a unit does to itself rises straight up.
        if (message.Sender != message.Handler)
        {
            var place = TakePlace(message.Handler);
            position.Y -= place / 2 % Rows * RowHeight;
            way = (world.Drawing.MainCamera?.Transform.Right ?? Vector3.UnitX) * (place % 2 == 0 ? 1 : -1);
            position += way * StartAside;
        }

        SpawnLabel(look with { MessageFormat = languages.Translate(look.MessageFormat) }, message.Value, position, way);
    }

    /// <summary>A blow that kills is told twice: as damage, and as the enemy's end.</summary>
    private bool IsToldAgain(CombatMessageData message)
    {
        var (before, now) = (_last, (message, world.Clock.Time));
        _last = now;
        return message.Handler.IsDyingOrDead() && before == now;
    }

    private int TakePlace(IUnit unit)
    {
        var now = world.Clock.Time;
        var place = _latest.TryGetValue(unit, out var latest) && now - latest.Time < FreeAfter ? latest.Count : 0;
        _latest[unit] = (place + 1, now);
        return place;
    }

    private void SpawnLabel(MessageViewSettings look, int value, Vector3 position, Vector3 way)
    {
        var label = new CombatMessageViewModel();
        ViewModel.CreateMessage.Execute(label);
        label.Setup.Execute(look, value, position, way);
        label.Move.Execute();
    }
}
