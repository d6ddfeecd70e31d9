namespace Arena.Game.UI.Windows.BattleInput;

/// <summary>Runs the clocks on the skill buttons.</summary>
public sealed class SkillCooldowns(World world)
{
    private readonly Dictionary<SkillInputViewModel, ICoroutineContainer> _cooldowns = [];

    /// <param name="button">Whose clock begins anew.</param>
    /// <param name="getRemaining">Seconds until the skill may be used again.</param>
    /// <param name="duration">Seconds of the whole cooldown.</param>
    public void Start(SkillInputViewModel button, Func<float> getRemaining, float duration)
    {
        if (!_cooldowns.TryGetValue(button, out var cooldown)) _cooldowns[button] = cooldown = new CoroutineContainer(world);
        cooldown.Start(CooldownRoutine(button, getRemaining, duration));
    }

    /// <summary>The button stays as it looks.</summary>
    public void Stop(SkillInputViewModel button)
    {
        if (_cooldowns.TryGetValue(button, out var cooldown)) cooldown.Stop();
    }

    public void Clear()
    {
        foreach (var cooldown in _cooldowns.Values) cooldown.Stop();
        _cooldowns.Clear();
    }

    private static IEnumerator CooldownRoutine(SkillInputViewModel button, Func<float> getRemaining, float duration)
    {
        button.IsActive.Value = false;
        button.IsActiveCooldown.Value = true;
        for (var remaining = getRemaining(); remaining > 0; remaining = getRemaining())
        {
            button.SetCooldown.Execute(1 - remaining / duration, duration);
            yield return null;
        }

        button.IsActive.Value = true;
        button.IsActiveCooldown.Value = false;
    }
}
