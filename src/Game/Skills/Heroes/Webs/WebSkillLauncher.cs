/*
 * Shoots the rope first and then picks the web skill that will use it, by button and availability.
 * Begin tries the air yank, which takes the place of the launcher's own sequence. Otherwise the
 * sequence plays the clip, waits for the rope, and gives enemy and rope to the chosen skill.
 * TryContinue and the animator event reach the coroutine through _buttonState and _webSpawned,
 * which Begin resets.
 */
using Arena.Game.Foundation.Input;
using Arena.Game.Units.Webs;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>
/// The web button. Shoots a rope at an enemy and hands both over: to a strike after a tap, a throw or a yank after a hold.
/// </summary>
public sealed class WebSkillLauncher : AbstractWebSkill<WebSkillLauncherModel>
{
    /// <summary>Seconds after the shooting clip in which it may still call for the rope.</summary>
    private const float LongestWaitForWeb = 0.5f;

    private readonly IWebSpawner _webSpawner;
    private readonly ISoundsManager _sounds;
    private ButtonState _buttonState = ButtonState.None;
    private bool _webSpawned;
    /// <summary>
    /// Picks the list of strikes for a tap. It is drawn in the constructor and again when a tap is
    /// handed over, so it stays the same from the availability checks to the use.
    /// </summary>
    private bool _isSecondStrikeVariant;

    public WebSkillLauncher(
        IUnit unit, WebSkillLauncherModel data, IWebSpawner webSpawner, ISoundsManager sounds, IConfigProviderService configProvider)
        : base(unit, data, configProvider)
    {
        (_webSpawner, _sounds) = (webSpawner, sounds);
        InitRandomWebStrikeVariant();
    }

    public override bool IsAvailable()
    {
        if (Cooldown > 0 || !UnitSearcher.CanSearch || !IsTargetsFound()) return false;
        // GetSkill passes SelectedEnemy to the skills it looks up, so the target has to be set
        // before they are asked.
        SetTarget(FirstFoundTarget);
        return IsAnySkillAvailable();
    }

    /// <summary>Takes the first release or hold after the press. A pause lets go of the button without a release.</summary>
    public override bool TryContinue(ButtonState btnState)
    {
        if (btnState == ButtonState.PRESS || _buttonState != ButtonState.None) return false;
        // Whatever is neither PRESS nor HOLD is stored as RELEASE, so None after a press counts as
        // a tap.
        _buttonState = btnState == ButtonState.HOLD ? ButtonState.HOLD : ButtonState.RELEASE;
        return true;
    }

    protected override void Begin(IUnit enemy)
    {
        (_buttonState, _webSpawned) = (ButtonState.None, false);
        var airYank = GetSkill(Data.WebAirYankSkillModel);
        if (airYank.Status != SkillStatus.Running && airYank.IsAvailable()) airYank.Use();
        // The status is read again because Use may not have got the yank running. A yank that was
        // running already is not started twice, but it stops the launcher too.
        if (airYank.Status == SkillStatus.Running)
        {
            Interrupt();
            return;
        }
        RegisterAnimatorEvents();
        Scope.Run(Victims.InterruptWhenGone(this, enemy));
        StartSkillSequence();
    }

    protected override void OnSkillComplete() => SelectedEnemy = null;

    protected override void OnInterrupt() => SelectedEnemy = null;

    protected override IEnumerator SkillSequence()
    {
        TurnToEnemy();
        yield return StartTrigger(Data.WebShootTrigger);
        // Ends at once if the event came during the clip.
        for (var end = Now + LongestWaitForWeb; !_webSpawned && Now < end;) yield return null;
        if (!_webSpawned)
        {
            Interrupt();
            yield break;
        }

        // The button matters only if both kinds are available. If only strikes are, even a hold
        // gives a strike. If neither is, HOLD is stored, and unless a skill has become available
        // by the lookup below, the hero goes to idle.
        var (canClick, canHold) = (GetActiveSkill(ButtonState.RELEASE) is not null, GetActiveSkill(ButtonState.HOLD) is not null);
        if (canClick && canHold) yield return WaitForButton();
        else _buttonState = canClick ? ButtonState.RELEASE : ButtonState.HOLD;

        if (GetActiveSkill(_buttonState) is IWebSkill skill) HandOver(skill);
        else Unit.Animator.InterruptToIdle();
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != AnimatorEventsConfig.WEB_SPAWN) return;
        // Records the event, not the rope: it is set even if the enemy is gone and Web stays null.
        _webSpawned = true;
        RemoveWebRope();
        Web = _webSpawner.ShootAtChest(Unit, SelectedEnemy);
        if (Web is not null) Web.OnSpawnComplete += () => _sounds.PlaySFX(Data.WebImpactDamage.Effects.Sound);
    }

    private IEnumerator WaitForButton()
    {
        // With a WaitForContinueDuration of 0.2 s this waits 0.4 s at most. A button state taken
        // during the clip ends it at once.
        for (var end = Now + 2 * Data.WaitForContinueDuration; _buttonState == ButtonState.None && Now < end;) yield return null;
        if (_buttonState == ButtonState.None) _buttonState = ButtonState.HOLD;
    }

    private void HandOver(IWebSkill skill)
    {
        // The skill is already chosen, so the new variant counts for the next tap.
        if (_buttonState == ButtonState.RELEASE) InitRandomWebStrikeVariant();
        var rope = Web;
        // From here the rope belongs to the other skill, so the launcher lets go of it before that
        // skill starts.
        Web = null;
        skill.Use(SelectedEnemy!, rope);
    }

    private void InitRandomWebStrikeVariant() => _isSecondStrikeVariant = Unit.World.Random.Value >= 0.5f;

    /// <summary>Looks at the first list of strikes, whichever is the current one.</summary>
    private bool IsAnySkillAvailable() =>
        GetSkill(Data.WebAirYankSkillModel).IsAvailable()
        || GetAvailableSkill(Data.WebStrikeSkillModels) is not null
        || GetActiveSkill(ButtonState.HOLD) is not null;

    private IActiveSkill? GetActiveSkill(ButtonState buttonState) => buttonState == ButtonState.HOLD
        ? GetAvailableSkill(Data.WebThrowSkillModels) ?? GetAvailableSkill(Data.WebYankSkillModels)
        : GetAvailableSkill(_isSecondStrikeVariant ? Data.WebStrikeSkillModelsVariant2 : Data.WebStrikeSkillModels);

    private IActiveSkill? GetAvailableSkill(IReadOnlyList<ActiveSkillModel> models)
    {
        for (var i = 0; i < models.Count; i++)
            if (GetSkill(models[i]) is var skill && skill.IsAvailable())
                return skill;
        return null;
    }

    /// <summary>
    /// Not a plain lookup: a web skill also gets the current target, so that its IsAvailable
    /// answers for this enemy.
    /// </summary>
    private IActiveSkill GetSkill(ActiveSkillModel? model)
    {
        var skill = Unit.CombatManager.ActiveSkills.Get(model);
        (skill as IWebSkill)?.SetTarget(SelectedEnemy);
        return skill;
    }
}
