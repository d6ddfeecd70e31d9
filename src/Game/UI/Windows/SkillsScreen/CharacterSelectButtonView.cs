using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.SkillsScreen;

public sealed class CharacterSelectButtonView : ComponentViewBase<CharacterSelectButtonViewModel>
{
    public required Button SelectButton { get; init; }
    public required Label LevelLabel { get; init; }
    public required Image IconImage { get; init; }
    public required Image Back { get; init; }
    public required Color SelectedColor { get; init; }
    public required Color DefaultColor { get; init; }
    public required ProgressView DnaProgressView { get; init; }
    public required SceneObject LevelRoot { get; init; }
    public required SceneObject UpgradeIndicator { get; init; }

    public string CharacterId { get; set; } = "";

    public Sprite? Icon
    {
        set => IconImage.Sprite = value;
    }

    public bool IsSelected
    {
        set => Back.Color = value ? SelectedColor : DefaultColor;
    }

    public int Level
    {
        set => LevelLabel.Text = $"{Math.Max(1, value)}";
    }

    public bool IsObtained
    {
        set
        {
            LevelRoot.SetActive(false);
            DnaProgressView.Object.SetActive(!value);
            GrayscaleMaterial.SetFloat(GraphicMaterial.Grayscale, value ? 0 : 1);
        }
    }

    public bool HasUpgrades
    {
        set => UpgradeIndicator.SetActive(value);
    }

    private GraphicMaterial GrayscaleMaterial => IconImage.Material ??= new();

    protected override void OnBind()
    {
        DnaProgressView.Bind(Model.ShardsProgress);
        Model.SceneObject.Value = Object;
        OnClick(SelectButton, () => Model.TrySelect.Execute(CharacterId));
    }
}
