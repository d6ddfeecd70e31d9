using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;

namespace Arena.Content.Interface.Windows;

/// <summary>Stands in for a window that is not built yet. It hides as soon as it is asked for, so the game's flow goes on.</summary>
public static class Pending
{
    public static AuthoredView Popup<T>() where T : class, IPopupViewModelBase => Of<PendingPopup<T>>(typeof(T));
    public static AuthoredView Screen<T>() where T : class, IScreenViewModelBase => Of<PendingScreen<T>>(typeof(T));

    private static AuthoredView Of<TView>(Type model) where TView : Component, new() =>
        AuthoredView.Of<TView>(new($"Pending{model.Name}", window => window.Put(Place.Fill()).Add<TView>()));

    private sealed class PendingPopup<T> : PopupViewBase<T> where T : class, IPopupViewModelBase
    {
        protected override void OnBind() => Model.TryShow.AddListener(_ => Close());
    }

    private sealed class PendingScreen<T> : ScreenViewBase<T> where T : class, IScreenViewModelBase
    {
        protected override void OnBind() => Model.TryShow.AddListener(_ => Close());
    }
}
