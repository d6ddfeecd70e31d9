/*
 * Opens battle windows on a given canvas and fills them with set values, so that they can be
 * looked at without a fight. The constructor registers the services, and the container builds each
 * window from its template with them. Every window goes through the public Open, which puts it
 * under the canvas and activates it; the private one also binds a view model. Enemy bars and
 * messages are then placed by Float, which collects them in Floating.
 */
using Arena.Content.Interface;
using Arena.Content.Interface.Windows;
using Arena.Content.Texts;
using Arena.Engine.Composition;
using Arena.Engine.Interface;
using Arena.Engine.Scenes;
using Arena.Engine.Storage;
using Arena.Game.Combat.Messages;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Localization;
using Arena.Game.Skills;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;

namespace Arena.Rehearsal;

/// <summary>The battle's windows with the values of one moment and no battle behind them: for pictures and measurements.</summary>
public sealed class BattleScene
{
    /// <summary>
    /// Windows get their services from here, so one that needs a further service needs it
    /// registered in the constructor, before it is built.
    /// </summary>
    private readonly Container _container = new();
    private readonly InterfaceCanvas _canvas;
    private readonly InputPopup _input;
    private readonly InputType _inputType;

    public BattleScene(
        World world, InterfaceCanvas canvas, LanguageCode language = LanguageCode.English, InputType inputType = InputType.KEYBOARD)
    {
        _canvas = canvas;
        _inputType = inputType;
        _input = new(Controls.Create(inputType));
        _container.Instance(world);
        _container.Instance(world.Logger);
        _container.Instance(InterfaceStyle.Create());
        _container.Instance(new LanguageController(new MemoryStore(), Languages.Create(Languages.Phrases()), new(language)));
        _container.Instance(WindowSet.Create(Controls.Create(inputType)).Components);
        _container.Single<ComponentViewFactory>().AsInterfaces();
    }

    /// <summary>
    /// OpenScreen overwrites the values it sets here, so a caller who wants others changes them
    /// after that call.
    /// </summary>
    public BattleScreenViewModel Screen { get; } = new();

    /// <summary>What flies over the fight, to be placed by hand.</summary>
    public List<SceneObject> Floating { get; } = [];

    /// <summary>Any other window, without a view model.</summary>
    public SceneObject Open(Template template)
    {
        var window = _container.Build(template, _canvas.Object);
        window.SetActive(true);
        return window;
    }

    /// <param name="hero">His portrait.</param>
    public void OpenScreen(Sprite? hero = null)
    {
        Screen.LevelNumber.Value = 12;
        Screen.IsBoss.Value = true;
        Screen.LevelProgress.Value = 0.62f;
        Screen.PlayerHealthBar.Icon.Value = hero;
        Screen.PlayerHealthBar.Power.Value = 0.66f;
        var view = Open<BattleScreenView, BattleScreenViewModel>(BattleScreen.Create(_inputType), Screen);
        // The fill amounts are written to the view after Bind and Show, so that neither can
        // overwrite them. The impact bar is the longer one, 0.72 against 0.58, and its end shows
        // behind the health.
        view.Show(null);
        (view.PlayerView.HealthBar.Bar.FillAmount, view.PlayerView.HealthBar.HealthBarImpact.FillAmount) = (0.58f, 0.72f);
        OpenInput();
    }

    /// <param name="x">In pixels of a picture of 1280 x 720, from its upper left corner.</param>
    /// <param name="y">The same downwards.</param>
    public void AddEnemy(float x, float y, float health, float trail, bool isWarning = false)
    {
        var enemy = new EnemyHealthViewModel();
        enemy.HasAttackToken.Value = isWarning;
        var view = Open<EnemyHealthView, EnemyHealthViewModel>(EnemyBars.Bar, enemy);
        (view.HealthView.Bar.FillAmount, view.HealthView.HealthBarImpact.FillAmount) = (health, trail);
        Float(view.Object, x, y);
    }

    public void AddMessage(MessageViewSettings look, int value, float x, float y)
    {
        var message = Open(CombatMessages.Message).Require<CombatMessageView>();
        message.Label!.Text = string.Format(look.MessageFormat, value);
        // The colour is taken at the start of its course. The view is disabled below so that it
        // does not carry the message on from this moment.
        message.Label.Color = look.TextColor.At(0);
        message.Transform.LocalScale = new(look.Size.Y * 0.55f);
        message.IsEnabled = false;
        Float(message.Object, x, y);
    }

    public void AddCombo(int hits)
    {
        var meter = Open(ComboMeter.Template).Require<ComboMeterPopupView>();
        // The count is reached through the meter's own handler, one call for each hit, and not
        // written into its text.
        for (var i = 0; i < hits; i++) meter.OnEnemyHit();
        meter.OnLevelComplete();
    }

    private void OpenInput()
    {
        var input = new InputPopupViewModel();
        Open<InputPopupView, InputPopupViewModel>(_input.Template, input);
        string[] families = [SkillFamilies.Attack, Controls.Evade, Controls.Gadget, Controls.Power, SkillFamilies.Ultimate];
        foreach (var family in families)
        {
            var skill = new SkillInputViewModel();
            skill.Action.Value = family;
            skill.Icon.Value = PictureBook.Find($"Button.{family}");
            skill.IsVisible.Value = skill.IsActive.Value = true;
            // The window is bound already when the skill joins it, and the cooldown follows last:
            // a command, unlike a value, keeps nothing for a view that begins to listen later.
            input.Skills.Add(skill);
            // Only the power button goes on from here, to be shown inactive and cooling down; the
            // others stay ready.
            if (family != Controls.Power) continue;
            skill.IsActive.Value = false;
            skill.IsActiveCooldown.Value = true;
            skill.SetCooldown.Execute(0.38f, 5);
        }
    }

    private TView Open<TView, TModel>(Template template, TModel model) where TView : ViewBase<TModel> where TModel : class
    {
        // The window is already active when its model is bound, so the view must bear a moment
        // without one.
        var view = Open(template).Require<TView>();
        view.Bind(model);
        return view;
    }

    private void Float(SceneObject element, float x, float y)
    {
        // Turns y upwards and scales 1280 x 720 to 1920 x 1080: the point (640, 180) becomes (640,
        // 540) and then (960, 810).
        element.Transform.Position = new Vector3(x, 720 - y, 0) * 1.5f;
        Floating.Add(element);
    }
}
