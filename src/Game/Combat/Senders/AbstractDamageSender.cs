namespace Arena.Game.Combat.Senders;

/// <summary>Keeps no state between hits.</summary>
public abstract class AbstractDamageSender(IUnit unit) : ChainLink<IDamageSender>, IDamageSender
{
    /// <summary>Off in the game; switch it on to trace a chain.</summary>
    public bool WriteLogs { get; set; }

    /// <summary>The attacker.</summary>
    protected IUnit Unit => unit;

    public abstract void SendDamage(in DamageSenderArguments arguments);

    protected void AppendToLog(string line)
    {
        if (WriteLogs) unit.World.Logger.Debug(line);
    }
}
