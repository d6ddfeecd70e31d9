using System.Reflection;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Clips;
using Arena.Game.Foundation.Localization;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Data;

namespace Arena.Content.Tests.Interface;

/// <summary>Views, view models, clips and phrases meet by name, and a wrong name is silent in the running game.</summary>
public class WindowSetTests
{
    private static readonly GameSet Set = new(typeof(WindowSetTests).Assembly);
    private static readonly Type[] GameTypes = typeof(ViewModelBase).Assembly.GetTypes();

    /// <summary>All others are modal, and block it over the whole screen.</summary>
    private static readonly Type[] LetThePointerThrough =
    [
        typeof(BattleScreenViewModel), typeof(MainScreenViewModel), typeof(EnemiesHealthPopupViewModel), typeof(CombatMessagesViewModel),
        typeof(InputPopupViewModel), typeof(ComboMeterPopupViewModel), typeof(NextWavePopupViewModel), typeof(TutorialPopupViewModel),
        typeof(LevelPackProgressPopupViewModel), typeof(CashPopupViewModel), typeof(MoveResourcePopupViewModel),
        typeof(SaveWarningViewModel),
    ];

    public static TheoryData<string> WindowNames => [.. Set.Content.Interface.Windows.Select(window => window.Template.Name)];

    [Theory]
    [MemberData(nameof(WindowNames))]
    public void Every_window_opens_and_hides_without_an_error(string name)
    {
        var log = new MemoryLogger();
        var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, log), new(typeof(WindowSetTests).Assembly));
        var window = stage.Windows.Single(window => window.Template.Name == name);
        stage.OpenSample(window);
        stage.Step(0.5f);
        var root = stage.World.Interface.Canvases[0].Object;
        var view = root.FindChild($"Screens/{name}") ?? root.FindChild($"Popups/{name}");
        Assert.True(view is { IsActive: true }, "It does not appear. Does it need a sample?");
        Assert.Empty(WrongNames(stage, root));
        Assert.Empty(MissingValues(stage.World.Interface.Shown));

        var corner = new Vector2(2);
        var isBlocked = stage.World.Interface.Shown.Targets.ToArray()
            .Any(target => IsBelow(target.Object, view) && target.Object.Rectangle().Contains(corner));
        Assert.Equal(!LetThePointerThrough.Contains(window.Model), isBlocked);

        var model = stage.Model(window.Model);
        model.Hide.Execute(null);
        (model as LastPageViewModelBase)?.TakeAway.Execute();
        stage.Step(1);
        Assert.False(view is { IsActive: true });
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void All_windows_are_painted_ahead_without_a_trace_and_again_for_a_new_size()
    {
        var (log, painter) = (new MemoryLogger(), new NotingPainter());
        var world = ArenaGame.CreateWorld(seed: 1, log);
        world.Interface.AheadPainter = painter;
        var stage = new WindowStage(world, new(typeof(WindowSetTests).Assembly, new(LanguageCode.Russian)));
        stage.Step(3);
        var first = painter.Texts.ToList();
        Assert.Contains(("ПАУЗА", world.Interface.Canvases[0].Scale), first);
        Assert.Equal(0, world.Interface.Canvases[0].Object.FindChild("Popups")!.ChildCount);

        world.Drawing.PictureSize = new(960, 540);
        stage.Step(3);
        Assert.Equal(first.Select(_ => 0.5f), painter.Texts.Select(text => text.Scale));
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void Every_component_builds_with_its_view_on_the_root()
    {
        var stage = new WindowStage(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), new(typeof(WindowSetTests).Assembly));
        Assert.All(stage.Game.Set.Content.Interface.Components.Components, component =>
        {
            var built = stage.Game.Container.Build(component.Template);
            Assert.Contains(built.Components, component.View.IsInstanceOfType);
            Assert.Empty(WrongNames(stage, built));
        });
    }

    [Fact]
    public void Every_window_is_registered_once()
    {
        // The panels of the skills screen are screens only by their base class.
        Type[] panels = [typeof(ScreenViewModelBase), typeof(CharacterSelectViewModel), typeof(PreviewCharacterViewModel)];
        var models = GameTypes.Where(type => type.IsSubclassOf(typeof(WindowViewModelBase)) && !type.IsAbstract).Except(panels);
        Assert.Equal(
            models.Select(model => model.Name).Order(), Set.Content.Interface.Windows.Select(window => window.Model.Name).Order());
    }

    [Fact]
    public void Every_binding_finds_its_target() => Assert.Empty(
        from view in GameTypes
        where !view.IsAbstract && view.GetInterface(typeof(IView<>).Name) is not null
        from member in view.GetProperty(nameof(IView<>.ViewModel))!.PropertyType.GetProperties()
        where !FindsTarget(member, view)
        select $"{member.ReflectedType!.Name}.{member.Name}");

    private static bool IsBelow(SceneObject? part, SceneObject? window) =>
        part is not null && (part == window || IsBelow(part.Parent, window));

    private static bool FindsTarget(PropertyInfo member, Type view)
    {
        var arguments = member.PropertyType.GetGenericArguments();
        if (member.GetCustomAttribute<CommandBindingAttribute>() is { } command)
            return view.GetMethod(command.TargetName, arguments) is not null;
        if (member.GetCustomAttribute<DataBindingAttribute>()?.TargetName is not { } target) return true;
        if (DataUtility.IsReactiveCollection(member.PropertyType))
            return view.GetMethod($"Add{target}", arguments) is not null && view.GetMethod($"Remove{target}", arguments) is not null;
        var value = DataUtility.IsReactiveProperty(member.PropertyType) ? arguments[0] : member.PropertyType;
        return view.GetProperty(target) is { CanWrite: true } property && property.PropertyType.IsAssignableFrom(value);
    }

    /// <summary>Phrases that do not exist in both languages, and clips that move what is not there.</summary>
    private static List<string> WrongNames(WindowStage stage, SceneObject root)
    {
        var (texts, players) = (new List<AbstractLocalizedTextController>(), new List<ClipPlayer>());
        root.GetAll(texts, includeInactive: true);
        root.GetAll(players, includeInactive: true);
        var phrases = stage.Resolve<LanguageController>().Databases[0];
        return
        [
            .. from text in texts
               where text.Key != "" && phrases.GetFrase(text.Key)?.HasLanguage(LanguageCode.Russian) != true
               select $"phrase {text.Key}",
            .. from player in players
               from track in player.Clip?.Tracks ?? []
               where track.Path != "" && player.Object.FindChild(track.Path) is null
               select $"track {player.Object}/{track.Path}",
        ];
    }

    /// <summary>
    /// Labels that say nothing, or 0, and images without a picture: each window is opened with something to tell. Only the game's name
    /// is written where a logo could be.
    /// </summary>
    private static List<string> MissingValues(ShownElements elements)
    {
        var missing = new List<string>();
        foreach (var shown in elements.Graphics)
        {
            if (shown.Graphic is Image { Sprite: null, Object: { Name: not "logo" } image }) missing.Add($"{image.Parent}/{image}");
            if (shown.Graphic is not Label { Text: var text, Object: var label }) continue;
            var isZero = text.Contains('0') && !text.Any(sign => sign is >= '1' and <= '9');
            if (isZero || text == "") missing.Add($"{label.Parent}/{label}: '{text}'");
        }

        return missing;
    }

    private sealed class NotingPainter : IAheadPainter
    {
        public List<(string Text, float Scale)> Texts { get; } = [];
        public bool IsBusy => false;

        public void PaintAhead(SceneObject root, InterfaceCanvas canvas)
        {
            var labels = new List<Label>();
            root.GetAll(labels, includeInactive: true);
            Texts.AddRange(labels.Select(label => (label.Text, canvas.Scale)));
        }

        public void ForgetAhead() => Texts.Clear();
    }
}
