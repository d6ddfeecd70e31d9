/*
 * Checks the order of popups, the callbacks of showing and hiding, the navigator's history and the
 * rebinding of views. Windows supplies the canvas, the container and the window models; tests ask
 * its provider for windows and read the result from the activity of scene objects, which Shown
 * gathers as text. NumberModel and NumberView are a minimal pair for the binding test.
 */
using Arena.Engine.Reactive;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Navigation;
using static Arena.Game.Tests.UI.Windows;
using static Arena.Game.UI.Navigation.WindowActionType;

namespace Arena.Game.Tests.UI;

public class WindowTests
{
    /// <summary>
    /// The order of these arguments is the order in which the popups lie, lower first.
    /// </summary>
    private readonly Windows _windows = new(Authored<LowerPopup>("lower"), Authored<UpperPopup>("upper"));

    [Fact]
    public void Popups_lie_as_they_are_listed_whichever_came_first()
    {
        _windows.Provider.GetPopup<UpperModel>(asSingle: true);
        _windows.Provider.GetPopup<LowerModel>(asSingle: true);
        _windows.Provider.GetPopup<LowerModel>(asSingle: true);
        // The lower popup was asked for twice as a single window and must exist once.
        Assert.Equal(2, _windows.Popups.ChildCount);
        Assert.Equal("lower", _windows.Popups.GetChild(0).Name);
        // LostModel has no view in the configuration, and the error has to name it.
        Assert.Contains(nameof(LostModel),
            Assert.Throws<NotImplementedException>(() => _windows.Provider.GetPopup<LostModel>(asSingle: true)).Message);
    }

    [Fact]
    public void A_window_tells_only_of_real_changes()
    {
        var model = _windows.Provider.GetPopup<LowerModel>(asSingle: true);
        var told = 0;
        // A window that has not been shown has nothing to hide, so the callback stays silent.
        model.Hide.Execute(() => told++);
        Assert.Equal(0, told);
        model.Show.Execute(() => told++);
        model.Show.Execute(() => told++);
        Assert.Equal(1, told);
        Assert.True(_windows.Popups.FindChild("lower")!.IsActive);
    }

    [Fact]
    public void The_navigator_finds_its_way_back()
    {
        // The pairs tie a popup to a change of screen: going from first to second shows lower,
        // going from second to first hides it. Back has to run the second pair as well.
        IUINavigator navigator = new UINavigator(new(
            [typeof(UpperModel)],
            [
                (new(typeof(FirstModel), typeof(SecondModel)), [new PopupTransitionAction<LowerModel>(Show)]),
                (new(typeof(SecondModel), typeof(FirstModel)), [new PopupTransitionAction<LowerModel>(Hide)]),
            ]), _windows.Provider);
        navigator.Show<UpperModel>(asSingle: true);
        navigator.Show<FirstModel>();
        // The upper popup was shown a moment ago, yet moving on to a screen has hidden it.
        Assert.Equal("first", Shown());
        navigator.Show<SecondModel>();
        navigator.Show<SecondModel>(() => Assert.Fail("It is there already."));
        Assert.Equal("second lower", Shown());
        navigator.Back();
        Assert.Equal("first", Shown());

        // The history begins anew with it.
        navigator.Show<UpperModel>(asSingle: true);
        navigator.Back(() => Assert.Fail("There is nothing behind it."));
        Assert.Equal("upper", Shown());
    }

    [Fact]
    public void A_view_that_is_bound_anew_forgets_what_it_showed()
    {
        var view = new SceneObject(_windows.World, "label").Add<NumberView>();
        var (first, second) = (new NumberModel(), new NumberModel());
        view.Bind(first);
        view.Bind(second);
        second.Number.Value = 2;
        // The write to the abandoned model comes last, so a binding left over from it would
        // overwrite the 2.
        first.Number.Value = 1;
        Assert.Equal(2, view.Number);

        view.Object.Destroy();
        _windows.World.Loop.StepFrames(1);
        second.Number.Value = 3;
        Assert.Equal(2, view.Number);
    }

    /// <summary>
    /// Screens are read before popups, and within a parent the order of children counts, hence
    /// "second lower".
    /// </summary>
    private string Shown()
    {
        var shown = new List<string>();
        foreach (var parent in (SceneObject[])[_windows.Popups.Parent!.FindChild("Screens")!, _windows.Popups])
            for (var i = 0; i < parent.ChildCount; i++)
                if (parent.GetChild(i).IsActive)
                    shown.Add(parent.GetChild(i).Name);
        return string.Join(' ', shown);
    }

    private sealed class NumberModel : ComponentViewModelBase
    {
        /// <summary>
        /// The key is the name of the view's property that receives the value.
        /// </summary>
        [DataBinding("Number")]
        public IReactiveProperty<int> Number { get; } = new ReactiveProperty<int>(0);
    }

    private sealed class NumberView : ComponentViewBase<NumberModel>
    {
        public int Number { get; set; }
    }
}
