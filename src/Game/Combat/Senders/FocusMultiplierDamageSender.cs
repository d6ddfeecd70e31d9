namespace Arena.Game.Combat.Senders;

/// <summary>The attack power that the attacker has gathered makes its hits harder.</summary>
public sealed class FocusMultiplierDamageSender(IUnit unit, IConfigProviderService configProvider) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments)
    {
        var focus = Unit.State.AttackPower.Value / 100f;
        foreach (var band in configProvider.Get<FocusMultiplicationConfig>().FocusMultiplications)
        {
            if (focus <= band.FocusBordes.Min() || focus > band.FocusBordes.Max()) continue;
            arguments.SentDamage.Data.Damage *= band.Multiplication;
            return;
        }
    }
}
