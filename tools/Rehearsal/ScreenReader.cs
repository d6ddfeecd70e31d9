using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;
using Arena.Engine.Scenes;

namespace Arena.Rehearsal;

/// <summary>A button that a click would reach.</summary>
/// <param name="Window">The name of its window's template.</param>
/// <param name="Pixel">Its middle, in the picture.</param>
public sealed record SeenButton(string Window, SceneObject Object, Vector2 Pixel)
{
    public string Name => Object.Name;

    /// <summary>Such as the mark on a skill that can be bought.</summary>
    public bool Shows(string part) => Object.FindChild(part) is { IsActive: true };
}

/// <summary>What the last frame showed, as far as a player can tell. It knows no view model and no service.</summary>
public sealed class ScreenReader(World world)
{
    private const float ArrowReach = 20;

    /// <summary>From back to front. Those that are locked, covered or scrolled away are left out.</summary>
    public List<SeenButton> Buttons()
    {
        var buttons = new List<SeenButton>();
        foreach (var target in world.Interface.Shown.Targets)
        {
            if (!target.IsInteractable || target.Object.Get<Button>() is not { IsRunning: true, IsInteractable: true }) continue;
            var middle = target.Object.Rectangle().CanvasArea.Center;
            if (target.Canvas.PixelArea.Contains(middle) && ButtonAt(middle) == target.Object)
                buttons.Add(new(WindowOf(target.Object), target.Object, target.Canvas.ToScreen(middle)));
        }

        return buttons;
    }

    /// <summary>Where the tutorial's arrow points, if it can be seen.</summary>
    public Vector2? ArrowTarget()
    {
        foreach (var shown in world.Interface.Shown.Graphics)
        {
            if (shown.Graphic.Object.GetInParents<TutorialArrowView>() is not { Arrow: var arrow }) continue;
            var target = arrow.Position + arrow.Right * ArrowReach;
            return new(target.X, target.Y);
        }

        return null;
    }

    /// <summary>The names of all windows that can be seen, from back to front.</summary>
    public string ShownWindows()
    {
        var names = new List<string>();
        foreach (var shown in world.Interface.Shown.Graphics) names.Add(WindowOf(shown.Graphic.Object));
        return string.Join(", ", names.Distinct());
    }

    public SceneObject? ButtonAt(Vector2 canvasPoint) => world.Interface.Pointer.Find(canvasPoint)?.GetInParents<Button>()?.Object;

    /// <summary>The cash counter's figure, if it can be seen.</summary>
    public int? Cash() => FindNumber(label => WindowOf(label) == "CashPopup");

    /// <summary>The number that is written on a button.</summary>
    public int? PriceOn(SeenButton button) => FindNumber(label => label.GetInParents<Button>()?.Object == button.Object);

    private int? FindNumber(Predicate<SceneObject> isWanted)
    {
        foreach (var shown in world.Interface.Shown.Graphics)
            if (shown.Graphic is Label label && isWanted(label.Object) && label.Text.Any(char.IsAsciiDigit))
                return int.Parse(string.Concat(label.Text.Where(char.IsAsciiDigit)));
        return null;
    }

    private static string WindowOf(SceneObject element)
    {
        while (element.Parent is { Name: not ("Screens" or "Popups"), Parent: not null } parent) element = parent;
        return element.Name;
    }
}
