namespace Arena.Game.UI.Binding;

/// <summary>The views that a list builds under one parent: one for each view model, in the order in which they were added.</summary>
public sealed class ItemViews<TModel>(IComponentViewFactory factory, Transform parent) : IReadOnlyList<ViewBase<TModel>>
    where TModel : class, IComponentViewModel
{
    private readonly List<ViewBase<TModel>> _views = [];

    public int Count => _views.Count;

    public ViewBase<TModel> this[int index] => _views[index];

    /// <summary>Returns the view that the model already has, or a new one.</summary>
    public ViewBase<TModel> Add(TModel model)
    {
        if (_views.Find(view => view.ViewModel == model) is { } known) return known;
        var built = (ViewBase<TModel>)factory.Build(model, parent);
        _views.Add(built);
        return built;
    }

    /// <summary>The first view model that matches, or null.</summary>
    public TModel? Find(Predicate<TModel> match) => _views.Find(view => match(view.ViewModel!))?.ViewModel;

    public void Remove(TModel? model)
    {
        if (_views.Find(view => view.ViewModel == model) is not { } found) return;
        _views.Remove(found);
        found.Object.Destroy();
    }

    public void Clear()
    {
        foreach (var view in _views) view.Object.Destroy();
        _views.Clear();
    }

    /// <summary>Replaces all views.</summary>
    public void Show(IEnumerable<TModel> models)
    {
        Clear();
        foreach (var model in models) Add(model);
    }

    public IEnumerator<ViewBase<TModel>> GetEnumerator() => _views.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
