/*
 * Gives a button that swaps its content for a processing sign while something loads. The view
 * model's IsProcessing drives the swap, and a click goes the other way, from the button's event to
 * the Click command. The view subscribes on binding and unsubscribes on disposal.
 */
using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Views.Widgets;

public sealed class ProcessingButtonViewModel : ComponentViewModelBase
{
    /// <summary>Something is being loaded, and a further click would change nothing.</summary>
    [DataBinding(nameof(ProcessingButtonView.IsProcessing))]
    public IReactiveProperty<bool> IsProcessing { get; } = new ReactiveProperty<bool>(false);

    /// <summary>Where the button is to be seen. Written by the view.</summary>
    public IReactiveProperty<Transform?> ViewTransform { get; } = new ReactiveProperty<Transform?>(null);

    public IActionCommand Click { get; } = new ActionCommand();
}

public sealed class ProcessingButtonView : ComponentViewBase<ProcessingButtonViewModel>
{
    public Button? Button { get; set; }
    public required SceneObject ButtonContentRoot { get; init; }
    public required SceneObject ProcessingRoot { get; init; }

    public bool IsProcessing
    {
        set
        {
            ButtonContentRoot.SetActive(!value);
            ProcessingRoot.SetActive(value);
        }
    }

    protected override void OnBind()
    {
        Model.ViewTransform.Value = Transform;
        // Button is optional; without one the view only shows the state and sends no clicks.
        if (Button is not null) Button.Clicked += Click;
    }

    protected override void OnDisposed()
    {
        if (Button is not null) Button.Clicked -= Click;
    }

    /// <summary>
    /// Resets only what the view shows; the model's IsProcessing keeps its value.
    /// </summary>
    protected override void OnDisabled() => IsProcessing = false;

    private void Click() => Model.Click.Execute();
}
