namespace Arena.Game.Combat.Reactions;

public sealed class WaitForSecondsReaction(IUnit unit) : UnitReaction<WaitForSecondsReactionData>(unit)
{
    protected override void Start() => CoroutineContainer.Start(CoroutineExtention.WaitAndStart(Data.Duration, Complete));
}
