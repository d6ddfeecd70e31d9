namespace Arena.Game.UI.Binding.Windows;

/// <summary>Windows start switched off.</summary>
public sealed class ScreenViewFactory(Container container, [Key(WindowParents.Screens)] Transform parent, ScreensConfig config)
    : IScreenViewFactory
{
    public ScreenViewBase<T> Build<T>() where T : class, IScreenViewModelBase =>
        container.Build<ScreenViewBase<T>>(config.Screens.Find(typeof(ScreenViewBase<>), typeof(T)), parent.Object);
}
