namespace Arena.Game.UI.Windows.Battle;

public sealed class PlayerHealthBarView : ComponentViewBase<PlayerHealthBarViewModel>
{
    /// <summary>Null until a battle's first value, which is no wound: the hero may have been hurt in the one before.</summary>
    private float? _shownHealth;

    public required Image Portrait { get; init; }
    public required HealthBar HealthBar { get; init; }
    public BlinkScreenEffect? BlinkEffect { get; set; }

    /// <summary>For a rise, which otherwise flashes like a wound.</summary>
    public BlinkScreenEffect? HealEffect { get; set; }

    public SceneObject? PowerBar { get; set; }

    /// <summary>Filled one after the other.</summary>
    public Image[] Powerblocks { get; set; } = [];

    public Sprite? Icon
    {
        set => Portrait.Sprite = value;
    }

    /// <summary>Setting the same value again neither flashes nor leaves a trail.</summary>
    public float Health
    {
        set
        {
            var isChange = _shownHealth is { } shown && shown != value;
            if (isChange) (value > _shownHealth ? HealEffect ?? BlinkEffect : BlinkEffect)?.Blink();
            _shownHealth = value;
            HealthBar.SetHealth(value, instant: !isChange);
        }
    }

    public bool HasPowerBar
    {
        set => PowerBar?.SetActive(value);
    }

    public float Power
    {
        set => SetPower(value);
    }

    public void SetPower(float value)
    {
        var filled = value * Powerblocks.Length;
        for (var i = 0; i < Powerblocks.Length; i++) Powerblocks[i].FillAmount = Math.Clamp(filled - i, 0, 1);
    }

    public void Reset()
    {
        _shownHealth = null;
        HealthBar.Reset();
    }
}
