namespace Arena.Game.Combat.Reactions;

/// <summary>Colours the skin for a while.</summary>
public sealed class PoisonHitReaction(IUnit unit) : UnitReaction<PoisonHitReactionData>(unit)
{
    protected override void StopRoutine()
    {
        base.StopRoutine();
        Paint(Color.White);
    }

    protected override void Start() => CoroutineContainer.Start(Unit.World.StartLerp(Data.Duration, Pulse, Complete));

    /// <summary>Half way to the colour, then all at once to it and half way back.</summary>
    private void Pulse(float share) =>
        Paint(share < 0.5f ? Color.Lerp(Color.White, Data.Color, share) : Color.Lerp(Data.Color, Color.White, share - 0.5f));

    private void Paint(Color color) => Unit.Animator.SelectedSkin?.Material.Set(FigureRenderer.MainColor, color);
}
