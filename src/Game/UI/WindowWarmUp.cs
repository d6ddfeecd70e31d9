using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI;

/// <summary>
/// Has all windows painted before they are first opened, so that opening one does not stall its frame. It starts behind the loading
/// screen, and again after the window was resized or the language has changed.
/// </summary>
public sealed class WindowWarmUp(
    UIContent content, ServicesContent services, [Key(WindowParents.Popups)] Transform parent, LanguageController languages, World world)
    : INeedInitialize
{
    private static readonly Wait Interval = Wait.RealSeconds(0.5f);

    private readonly CoroutineContainer _routine = new(world);
    private (Vector2 Size, LanguageCode Language) _painted;

    public bool IsDone => _painted == Wanted && world.Interface.AheadPainter is { IsBusy: false };

    private (Vector2 Size, LanguageCode Language) Wanted => (world.Drawing.PictureSize, languages.Language);

    private IEnumerable<Template> Templates =>
        [.. content.Windows.Concat(content.Components.Components).Select(view => view.Template), services.AdCard, services.StoreDialog];

    public void Initialize()
    {
        if (world.Interface.AheadPainter is { } painter) _routine.Start(KeepPainted(painter));
    }

    private IEnumerator KeepPainted(IAheadPainter painter)
    {
        var canvas = parent.Object.GetInParents<InterfaceCanvas>()!;
        while (true)
        {
            // The canvas follows the window at the end of a frame.
            yield return null;
            var wanted = Wanted;
            painter.ForgetAhead();
            foreach (var template in Templates)
            {
                if (Wanted != wanted) break;
                Paint(template, painter, canvas);
                yield return null;
            }

            _painted = wanted;

            // Not while the player is still dragging the window's edge.
            while (Wanted == _painted || Wanted != wanted)
            {
                wanted = Wanted;
                yield return Interval;
            }
        }
    }

    /// <summary>From a copy that is neither injected nor switched on, so that nothing of the game hears of it.</summary>
    private void Paint(Template template, IAheadPainter painter, InterfaceCanvas canvas)
    {
        var copy = template.Build(world, parent.Object);
        var texts = new List<LocalizedTextMeshController>();
        copy.GetAll(texts, includeInactive: true);
        foreach (var text in texts) text.Object.Require<Label>().Text = languages.Translate(text.Key);
        painter.PaintAhead(copy, canvas);
        copy.Destroy();
    }
}
