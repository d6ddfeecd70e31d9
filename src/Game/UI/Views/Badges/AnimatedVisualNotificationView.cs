/*
 * Adds a clip to the badge. Counter changes start or stop it through OnValueUpdate, and OnEnabled
 * sets it back to its beginning before it may play again.
 */
using Arena.Engine.Interface.Clips;

namespace Arena.Game.UI.Views.Badges;

/// <summary>Moves to be noticed.</summary>
public sealed class AnimatedVisualNotificationView : AbstractVisualNotificationView
{
    public List<VisualNotificationKeySelector> Selectors { get; set; } = [];
    public ClipPlayer? Animation { get; set; }

    protected override IReadOnlyList<string> Keys => [.. Selectors.Select(selector => selector.Value)];

    protected override void OnValueUpdate(int count)
    {
        base.OnValueUpdate(count);
        if (count > 0) Animation?.Play();
        else Animation?.Stop();
    }

    protected override void OnEnabled()
    {
        if (Animation is null) return;
        Animation.Rewind();
        // A clip that was cut off midway could have left the object turned.
        Animation.Transform.LocalRotation = Quaternion.Identity;
        if (Count > 0) Animation.Play();
    }
}
