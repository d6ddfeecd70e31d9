/*
 * Builds the nodes and links of a hero's skill tree and keeps the scroll area as wide as they
 * need. The model's UpdateSkillTree runs Create, which clears the old tree, asks Layout for the
 * places, builds a node for each with the links to its children, and then measures the width.
 * RecalculateSize only runs UpdateViewSize, as opening or closing the details panel changes the
 * width but not the tree. Construct must supply the language controller before the counter is
 * written, since its format is a translated phrase.
 */
using Arena.Game.Foundation.Localization;

namespace Arena.Game.UI.Windows.SkillsScreen;

/// <summary>A hero's skills as a graph that scrolls sideways, under the details panel.</summary>
public sealed class SkillTreeView : ComponentViewBase<SkillTreeViewModel>
{
    private const string CountFormat = "SKILLS {0}/{1}";

    /// <summary>So near an end the content counts as scrolled all the way.</summary>
    private const float EndTolerance = 0.02f;

    private readonly List<SkillView> _views = [];
    private readonly List<SceneObject> _links = [];
    private LanguageController _languages = null!;
    /// <summary>
    /// The width that the content needs while the details panel is open. UpdateSkillsAreaWidth sets
    /// it, and UpdateViewSize derives the content's real width from it.
    /// </summary>
    private float _skillsWidth;

    /// <summary>The scroll area's content and the nodes' parent. Its pivot is the middle of its left edge.</summary>
    public required Rectangle Root { get; init; }

    public required Rectangle LinksRoot { get; init; }
    public required ScrollArea ScrollView { get; init; }
    public required Rectangle LeftScrollArrow { get; init; }
    public required Rectangle RightScrollArrow { get; init; }
    public required Label SkillsCountLabel { get; init; }

    /// <summary>Key of the phrase that formats the counter.</summary>
    public string SkillsCountFormat { get; init; } = CountFormat;

    public required SkillDetailsView SkillDetails { get; init; }

    /// <summary>A panel beside the tree that gives up its room while it is switched off.</summary>
    public Rectangle? CharacterDetailsView { get; init; }

    public required SkillTreeLayout Layout { get; init; }
    public required Template SkillLink { get; init; }
    public required float LinkWidth { get; init; }
    public required Vector2 LinkOffset { get; init; }
    public required float RightBorderOffset { get; init; }

    public int ObtainedSkillsCount
    {
        set => UpdateSkillsCountLabel(value);
    }

    private IEnumerable<SkillViewModel> AllSkills => Model.Skills?.SelectMany(tier => tier) ?? [];

    public void Construct(LanguageController languages) => _languages = languages;

    public void Create()
    {
        Clear();
        // Without tiers the area stays empty, as Clear has already run.
        if (Model.Skills is not { } tiers) return;
        var places = Layout.Arrange(tiers);
        foreach (var parent in places)
        {
            // A line to a child is drawn backwards, one straight link at a time, until it reaches
            // the parent. With the parent at X 0, a bend at 100 and the child at 200, that gives a
            // link from 100 to 200 and then one from 0 to 100.
            var view = CreateSlot(parent.Skill, parent.Position);
            foreach (var child in places.Where(place => parent.Skill.ChildrenSkills.Contains(place.Skill.SkillId.Value)))
                for (var place = child; place != parent; place = place.ComingFrom(parent))
                    CreateLink(view, place.ComingFrom(parent).Position, place.Position);
        }

        // Places come tier by tier, so the last one stands in the last tier.
        UpdateSkillsAreaWidth(places.Count > 0 ? places[^1].Position.X : Layout.InitialHorizontalOffset);
        UpdateViewSize();
        // The total in the label may have changed even where the number of obtained skills has
        // not.
        UpdateSkillsCountLabel(AllSkills.Count(skill => skill.IsObtained.Value));
    }

    /// <summary>The open details panel hides the right end of the area, so the content is that much wider.</summary>
    public void UpdateViewSize() =>
        Root.Width = _skillsWidth - (SkillDetails.Root.IsSelfActive ? 0 : SkillDetails.Root.Rectangle().Width);

    protected override void OnCreated() => ScrollView.ValueChanged += _ => UpdateArrows();

    /// <summary>
    /// Arrows are worked out only when the scroll position changes, so they start hidden.
    /// </summary>
    protected override void OnEnabled() => ShowArrows(left: false, right: false);

    protected override void OnBind()
    {
        SkillDetails.Bind(Model.SkillDetailsViewModel);
        Listen(Model.UpdateSkillTree, Create);
        Listen(Model.RecalculateSize, UpdateViewSize);
    }

    private void Clear()
    {
        foreach (var view in _views) view.Object.Destroy();
        foreach (var link in _links) link.Destroy();
        _views.Clear();
        _links.Clear();
        ScrollView.HorizontalPosition = 0;
    }

    private SkillView CreateSlot(SkillViewModel skill, Vector2 position)
    {
        var view = (SkillView)ComponentFactory.Build(skill, Root.Transform);
        var node = view.Object.Rectangle();
        Place.At(Align.Left, position, node.Width, node.Height).Apply(node);
        _views.Add(view);
        return view;
    }

    private void CreateLink(SkillView parent, Vector2 from, Vector2 to)
    {
        // The link is a flat strip as long as the way, turned to its direction: a way of (30, 40)
        // gives a length of 50 and an angle of about 53 degrees.
        var way = to - from;
        var link = SkillLink.Build(World, LinksRoot.Object);
        Place.At(Align.Left, from + LinkOffset, way.Length(), LinkWidth).Apply(link.Rectangle());
        link.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X));
        link.SetActive(true);
        parent.AddSkillLink(link);
        _links.Add(link);
    }

    /// <summary>On a canvas that is wider than usual, the details panel lies further right and hides less.</summary>
    private void UpdateSkillsAreaWidth(float lastX)
    {
        var canvas = Object.GetInParents<InterfaceCanvas>();
        // A canvas 2200 wide with a reference of 1920 gives 280; a narrower one gives 0.
        var excess = canvas is null ? 0 : Math.Max(0, canvas.Size.X - canvas.ReferenceSize.X);
        _skillsWidth = RightBorderOffset + lastX - excess;
        if (CharacterDetailsView is { Object.IsSelfActive: false }) _skillsWidth -= CharacterDetailsView.Width;
    }

    private void UpdateArrows()
    {
        var fits = RightScrollArrow.Transform.Position.X - LeftScrollArrow.Transform.Position.X >= _skillsWidth - RightBorderOffset;
        var position = ScrollView.HorizontalPosition;
        // With a tolerance of 0.02, the right arrow shows up to position 0.02 and the left one
        // from 0.98; in between, or when the tree fits, neither does.
        ShowArrows(left: !fits && position >= 1 - EndTolerance, right: !fits && position <= EndTolerance);
    }

    private void ShowArrows(bool left, bool right)
    {
        LeftScrollArrow.Object.SetActive(left);
        RightScrollArrow.Object.SetActive(right);
    }

    private void UpdateSkillsCountLabel(int obtained) =>
        SkillsCountLabel.Text = string.Format(_languages.Translate(SkillsCountFormat), obtained, AllSkills.Count());
}
