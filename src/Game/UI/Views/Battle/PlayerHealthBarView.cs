/*
 * Shows the hero's portrait, health and power. The model's values are bound by name to the view's
 * setters, and its Reset command to the method Reset. Health compares with the value shown last to
 * tell a change from a repeat, and Power spreads one fraction over several blocks.
 */
namespace Arena.Game.UI.Views.Battle;

public sealed class PlayerHealthBarViewModel : ComponentViewModelBase
{
    [DataBinding("Icon")]
    public IReactiveProperty<Sprite?> Icon { get; } = new ReactiveProperty<Sprite?>(null);

    /// <summary>0 to 1.</summary>
    [DataBinding("Health")]
    public IReactiveProperty<float> Health { get; } = new ReactiveProperty<float>(1);

    /// <summary>0 to 1.</summary>
    [DataBinding("Power")]
    public IReactiveProperty<float> Power { get; } = new ReactiveProperty<float>(0);

    /// <summary>Full health, until it is told again.</summary>
    [CommandBinding("Reset")]
    public IActionCommand Reset { get; } = new ActionCommand();
}

public sealed class PlayerHealthBarView : ComponentViewBase<PlayerHealthBarViewModel>
{
    /// <summary>
    /// Starts at 1 like the model's Health, so binding a hero with full health does not flash.
    /// </summary>
    private float _shownHealth = 1;

    public Image Portrait { get; set; } = null!;
    public HealthBar HealthBar { get; set; } = null!;
    public BlinkScreenEffect? BlinkEffect { get; set; }

    /// <summary>Filled one after the other.</summary>
    public Image[] Powerblocks { get; set; } = [];

    public Sprite? Icon
    {
        set => Portrait.Sprite = value;
    }

    /// <summary>The same value again is no change: it neither flashes nor is anything lost.</summary>
    public float Health
    {
        set
        {
            var isChange = value != _shownHealth;
            if (isChange) BlinkEffect?.Blink();
            _shownHealth = value;
            // A repeat is set at once; only a change is passed on as not instant.
            HealthBar.SetHealth(value, instant: !isChange);
        }
    }

    public float Power
    {
        set
        {
            // With 4 blocks and a power of 0.6 this is 2.4, so the blocks get 1, 1, 0.4 and 0. The
            // clamp keeps the blocks before and after the partial one at full and empty.
            var filled = value * Powerblocks.Length;
            for (var i = 0; i < Powerblocks.Length; i++) Powerblocks[i].FillAmount = Math.Clamp(filled - i, 0, 1);
        }
    }

    public void Reset() => HealthBar.Reset();
}
