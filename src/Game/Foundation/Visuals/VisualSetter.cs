/*
 * Chooses a palette by a stored index and has the provider show it, at once or as a timed blend.
 * Construct must run before the current palette is read or changed, since it creates the stored
 * index. Next finds the setter of a world and does nothing if there is none.
 */
using Arena.Game.Foundation.Objects;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Foundation.Visuals;

public enum SwitchMethod
{
    Linear,
    Random,

    /// <summary>Stays with the current palette.</summary>
    None,
}

/// <summary>Steps through palettes, and remembers the current one between runs.</summary>
public sealed class VisualSetter : Singletone<VisualSetter>
{
    private IntStorageData _currentVisual = null!;
    private Routine? _switching;

    public required VisualProvider Provider { get; init; }
    public required IReadOnlyList<Palette> Palettes { get; init; }

    /// <summary>Shows the remembered palette at the start.</summary>
    public bool AutoSetVisual { get; set; }

    public SwitchMethod SwitchMethod { get; set; }
    public bool InstantSwith { get; set; }
    public float SwitchDuration { get; set; } = 1;

    /// <summary>
    /// Needs at least one palette, because clamping to an upper bound of -1 throws.
    /// </summary>
    public Palette CurrentPalette => Palettes[Index];

    // The list may have been shortened since the index was stored.
    private int Index => Math.Clamp(_currentVisual.Value, 0, Palettes.Count - 1);

    public static void Next(World world) => Instance(world)?.NextVisual();

    public void Construct(IEncryptedPreferences preferences) => _currentVisual = new(preferences, "CurrentVisual");

    public void NextVisual()
    {
        // With three palettes, linear steps go 0, 1, 2, 0. A stored 7 counts as 2, so the next is
        // 0.
        _currentVisual.Value = SwitchMethod switch
        {
            SwitchMethod.Linear => (Index + 1) % Palettes.Count,
            SwitchMethod.Random => World.CosmeticRandom.Range(0, Palettes.Count),
            _ => Index,
        };
        Show(InstantSwith);
    }

    protected override void OnStart()
    {
        if (AutoSetVisual) Show(atOnce: true);
    }

    private void Show(bool atOnce)
    {
        // A blend still running would go on setting its own progress on the newly prepared
        // palettes.
        _switching?.Stop();
        Provider.Prepare(CurrentPalette);
        if (atOnce) Provider.SetVisual(1);
        else _switching = this.StartLerp(SwitchDuration, Provider.SetVisual);
    }
}
