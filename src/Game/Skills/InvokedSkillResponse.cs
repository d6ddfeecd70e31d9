using Arena.Game.Units.Signals;

namespace Arena.Game.Skills;

/// <summary>The outcome of a button press.</summary>
/// <param name="Action">The skill family.</param>
/// <param name="Cooldown">Returns the seconds that are left.</param>
public readonly record struct InvokedSkillResponse(string Action, Func<float> Cooldown, float CooldownDuration, SkillResponseType Response)
{
    public SkillLaunchResponseSignal ToSignal() => new(Action, Cooldown, CooldownDuration, Response);

    public override string ToString() => $"InvokedSkillResponse family:{Action} cooldown:{Cooldown()} response: {Response}";
}
