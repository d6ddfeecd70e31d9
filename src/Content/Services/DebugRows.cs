/*
 * Turns the entries of DebugPanel into labels, switches and buttons. OnCreated builds them once,
 * and each control that shows a value adds its own update to _refresh. Refresh then runs all of
 * these together: when the panel reports a change, when the rows are enabled, and after a button
 * or switch was used.
 */
using System.Text.RegularExpressions;
using Arena.Engine.Composition;
using Arena.Game.Services.Cheats;

namespace Arena.Content.Services;

/// <summary>Lists the entries of the debug panel: numbers and truth values in rows, actions in two columns below them.</summary>
public sealed partial class DebugRows : Component
{
    private const float RowHeight = 75;

    /// <summary>
    /// From left to right as on the row. The sign decides on which side of the value a button
    /// stands, so the negative ones have to come first.
    /// </summary>
    private static readonly int[] Steps = [-1000, -10, -1, 1, 10, 1000];

    private DebugPanel _panel = null!;
    private Container _container = null!;
    private Action? _refresh;
    /// <summary>
    /// Where the next row starts. After the last row it is the top of the action buttons, so these
    /// have to be placed last.
    /// </summary>
    private float _top;

    public void Construct(DebugPanel panel, Container container) => (_panel, _container) = (panel, container);

    protected override void OnCreated()
    {
        _container.Build(new("list", Build), Object).SetActive(true);
        _panel.Changed += Refresh;
    }

    protected override void OnEnabled() => Refresh();

    /// <summary>
    /// Matches the empty spot between a small and a capital letter, so nothing is lost:
    /// ErrorNotification becomes "Error Notification", while a run of capitals stays together.
    /// </summary>
    [GeneratedRegex("(?<=[a-z])(?=[A-Z])")]
    private static partial Regex WordBreak();

    private static string InWords(string name) => WordBreak().Replace(name, " ");

    private void Refresh() => _refresh?.Invoke();

    private void Build(SceneObject list)
    {
        // The rows take their width from the list, so it needs its size before the first of them
        // is added.
        list.Put(Place.UpperLeft(0, 0, Object.Rectangle().Width, Object.Rectangle().Height));
        foreach (var number in _panel.Entries.OfType<DebugNumber>()) AddNumber(AddRow(list, number.Name), number);
        foreach (var flag in _panel.Entries.OfType<DebugFlag>()) AddFlag(AddRow(list, flag.Name), flag);
        AddSwitch(AddRow(list, "Trigger"), () => _panel.IsTriggerEnabled, isOn => _panel.IsTriggerEnabled = isOn);
        AddSwitch(AddRow(list, "ErrorNotification"), () => _panel.IsErrorNotificationEnabled,
            isOn => _panel.IsErrorNotificationEnabled = isOn);
        // The whole division comes first and gives the line, the remainder the column: action 3
        // stands at 474, one RowHeight below action 1.
        foreach (var (index, action) in _panel.Entries.OfType<DebugAction>().Index())
            AddButton(list.Put(action.Name, Place.UpperLeft(index % 2 * 474, _top + 12 + index / 2 * RowHeight, 444, 51)),
                InWords(action.Name), action.Run);
    }

    private SceneObject AddRow(SceneObject list, string name)
    {
        var row = list.Put(name, Place.Upper(_top, list.Rectangle().Width, RowHeight));
        _top += RowHeight;
        row.AddText("name", Place.Left(0, 420, RowHeight), InWords(name), 27, Inks.Ink, Align.Left);
        return row;
    }

    private void AddNumber(SceneObject row, DebugNumber number)
    {
        const float valueWidth = 114;
        var value = row.AddWord("value", Place.Right(264, valueWidth, RowHeight), "", Letters.Large, Inks.Ink);
        _refresh += () => value.Text = $"{number.Get()}";
        foreach (var (index, step) in Steps.Index())
        {
            // Counted from the right edge: +1000 at 0, +10 at 88 and +1 at 176. The value stands
            // at 264, and the negative steps jump over its width and a gap of 12, so -1 is at 390.
            var place = Place.Right((Steps.Length - 1 - index) * 88 + (step < 0 ? valueWidth + 12 : 0), 70, 48);
            // Only the label is shortened, +1000 to "+1k"; the object keeps the full number as its
            // name. The current value is read at the click, so repeated clicks add up.
            AddButton(row.Put($"{step:+0;-0}", place), $"{step:+0;-0}".Replace("000", "k"), () => number.Set(number.Get() + step));
        }
    }

    private void AddFlag(SceneObject row, DebugFlag flag)
    {
        var value = row.AddWord("value", Place.Right(0, 111, RowHeight), "", Letters.Large, Inks.Ink);
        _refresh += () => value.Text = flag.Get() ? "YES" : "NO";
    }

    private void AddSwitch(SceneObject row, Func<bool> get, Action<bool> set)
    {
        var toggle = row.Put("switch", Place.Right(0, 111, 48)).AsToggle(get());
        _refresh += () => toggle.IsOn = get();
        toggle.ValueChanged += isOn =>
        {
            set(isOn);
            Refresh();
        };
    }

    /// <summary>
    /// The action runs before Refresh, so the rows show what it has changed.
    /// </summary>
    private void AddButton(SceneObject owner, string text, Action run) =>
        owner.AsButton(Tone.Blue, text, fontSize: Letters.Normal).Button.Clicked += run + Refresh;
}
