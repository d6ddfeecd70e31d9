namespace Arena.Game.UI.Binding.Windows;

public sealed class PopupViewFactory(Container container, [Key(WindowParents.Popups)] Transform parent, PopupsConfig config)
    : IPopupViewFactory
{
    public PopupViewBase<T> Build<T>() where T : class, IPopupViewModelBase
    {
        var view = container.Build<PopupViewBase<T>>(config.Popups.Find(typeof(PopupViewBase<>), typeof(T)), parent.Object);
        Sort();
        return view;
    }

    /// <summary>Popups lie above each other as they are listed, whichever was opened first.</summary>
    private void Sort()
    {
        var place = 0;
        foreach (var popup in config.Popups)
            if (parent.Object.FindChild(popup.Template.Name) is { } found)
                found.SiblingIndex = place++;
    }
}
