/*
 * Tests the binding that connects a view to a model by the names in the model's attributes. A
 * value goes to the view's property of that name, items go to its Add and Remove methods, and a
 * command goes to the method named like it. The nested models and views are small samples, and
 * View writes all it receives into Heard, so the tests compare both content and order. Binding
 * sends the current values first and later changes as they come.
 */
using Arena.Engine.Reactive;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Commands;

namespace Arena.Game.Tests.UI;

public class BindingTests
{
    private readonly Model _model = new();
    private readonly View _view = new();

    [Fact]
    public void Values_items_and_commands_reach_what_they_name()
    {
        // Added before the binding, so it is never announced as "+early"; its removal is reported
        // all the same.
        _model.Items.Add("early");
        using var context = Bind(_view, _model);
        _model.Health.Value = 3;
        _model.Items.Add("late");
        _model.Items.Remove("early");
        // Clear reports nothing for single items: "late" is still in the collection, yet no
        // "-late" is heard.
        _model.Items.Clear();
        _model.Hit.Execute(7, "left");
        _model.Title = "new";
        Assert.Equal(["Life 5", "Name old", "Life 3", "+late", "-early", "Strike 7 left", "Name new"], _view.Heard);
    }

    [Fact]
    public void An_unbound_view_hears_nothing_until_it_is_bound_again()
    {
        var context = Bind(_view, _model);
        context.UnBind();
        // The first binding has already sent the current values, which would hide what comes after
        // it.
        _view.Heard.Clear();
        _model.Health.Value = 1;
        _model.Hit.Execute(7, "left");
        Assert.Empty(_view.Heard);

        context.Bind();
        // The second call must not bind twice, or each value would be heard twice below.
        context.Bind();
        Assert.Equal(["Life 1", "Name old"], _view.Heard);

        context.Dispose();
        // Disposing again does no harm, and the count below stays at the two entries from the
        // second binding.
        context.Dispose();
        _model.Health.Value = 2;
        Assert.Equal(2, _view.Heard.Count);
    }

    [Fact]
    public void A_view_may_show_only_a_part()
    {
        // A plain object has none of the bound names. The test passes if none of these calls
        // throws.
        using var context = Bind(new object(), _model);
        _model.Health.Value = 3;
        _model.Items.Add("one");
        _model.Hit.Execute(7, "left");
    }

    [Fact]
    public void What_does_not_fit_is_refused_when_it_is_bound()
    {
        // FlatView has the right name but takes a Vector2 for an int. AnsweringView takes the
        // right arguments but returns a bool, which a command can't use. In the last case the view
        // fits and the model's property is null, so the message must name that property.
        Assert.Throws<ArgumentException>(() => Bind(new FlatView(), _model));
        Assert.Throws<ArgumentException>(() => Bind(new AnsweringView(), _model));
        Assert.Contains("Empty", Assert.ThrowsAny<Exception>(() => Bind(new View(), new BrokenModel())).Message);
    }

    [Fact]
    public void A_listener_is_held_once_and_may_leave_while_it_is_called()
    {
        var heard = new List<string>();
        var command = new ActionCommand();
        // Delegates for the same local function are equal, so the second AddListener(First) is
        // recognised as a repeat and RemoveListener finds the entry.
        command.AddListener(First);
        command.AddListener(Second);
        command.AddListener(First);
        command.Execute();
        command.Execute();
        // First is called once, after Second although it was added before it. Leaving in the
        // middle of the call disturbs neither that round nor the next.
        Assert.Equal(["second", "first", "second"], heard);

        void Second() => heard.Add("second");
        void First()
        {
            heard.Add("first");
            command.RemoveListener(First);
        }
    }

    private static IBindingContext Bind(object view, object model)
    {
        var context = BindUtility.BindView(view, model);
        context.Bind();
        return context;
    }

    private sealed class Model : ViewModelBase
    {
        [DataBinding("Life")]
        public IReactiveProperty<int> Health { get; } = new ReactiveProperty<int>(5);

        [DataBinding("Thing")]
        public IReactiveCollection<string> Items { get; } = new ReactiveCollection<string>();

        [CommandBinding("Strike")]
        public INotifyCommand<int, string> Hit { get; } = new NotifyCommand<int, string>();

        [DataBinding("Name")]
        public string Title
        {
            get;
            set
            {
                // The value is stored before the notice goes out, because the notice carries only
                // the name and whoever reads the property then must find the new value. The
                // initial "old" skips this setter and raises nothing.
                field = value;
                OnPropertyChanged(nameof(Title));
            }
        } = "old";
    }

    private sealed class View
    {
        public List<string> Heard { get; } = [];

        public int Life
        {
            set => Heard.Add($"Life {value}");
        }

        public string Name
        {
            set => Heard.Add($"Name {value}");
        }

        public void AddThing(string item) => Heard.Add($"+{item}");
        public void RemoveThing(string item) => Heard.Add($"-{item}");
        public void Strike(int power, string side) => Heard.Add($"Strike {power} {side}");
    }

    private sealed class FlatView
    {
        public Vector2 Life { get; set; }
    }

    private sealed class AnsweringView
    {
        public bool Strike(int power, string side) => power > side.Length;
    }

    private sealed class BrokenModel
    {
        [DataBinding("Life")]
        public IReactiveProperty<int> Empty { get; } = null!;
    }
}
