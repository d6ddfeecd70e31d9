using System.ComponentModel;

namespace Arena.Game.UI.Binding.Data;

/// <summary>Copies a plain property whenever its view model says that it has changed.</summary>
public sealed class PropertyDataConnection(IDataBindTarget source, IDataBindTarget target) : BaseDataBindingConnection(source, target)
{
    private INotifyPropertyChanged? _ownerPropertyChanged;

    public override void Bind()
    {
        if (IsBind) return;
        _ownerPropertyChanged = GetPropertyChanger(Source.Owner)
            ?? throw new InvalidOperationException($"{Source.Owner} not implement INotifyPropertyChanged interface");
        _ownerPropertyChanged.PropertyChanged += OnPropertyChanged;
        IsBind = true;
        Copy();
    }

    public override void UnBind()
    {
        if (!IsBind) return;
        IsBind = false;
        _ownerPropertyChanged!.PropertyChanged -= OnPropertyChanged;
    }

    /// <summary>A change without a name may be one of every property.</summary>
    private void OnPropertyChanged(object? sender, PropertyChangedEventArgs change)
    {
        if (string.IsNullOrEmpty(change.PropertyName) || change.PropertyName == Source.MemberName) Copy();
    }

    private void Copy() => Target.SetValue(Source.GetValue());
}
