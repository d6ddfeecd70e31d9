/*
 * Joins two separately bound numbers into one label and one bar: either setter keeps the other's
 * last value and refreshes both.
 */
namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>A bar with "3 / 10" on it.</summary>
public sealed class ProgressView : ComponentViewBase<ProgressViewModel>
{
    private int _currentValue;
    private int _targetValue;

    public required Image ProgressImage { get; init; }
    public required Label Label { get; init; }

    public int CurrentValue
    {
        set => Refresh(value, _targetValue);
    }

    public int TargetValue
    {
        set => Refresh(_currentValue, value);
    }

    private void Refresh(int current, int target)
    {
        (_currentValue, _targetValue) = (current, target);
        // Without a positive target the label is blank and the bar stays as it was.
        Label.Text = target > 0 ? $"{current} / {target}" : "";
        // Cast first, as 3 / 10 in integers would be 0, not 0.3.
        if (target > 0) ProgressImage.FillAmount = (float)current / target;
    }
}
