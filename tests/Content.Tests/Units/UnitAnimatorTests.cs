using Arena.Engine.Drawing;
using Arena.Engine.Effects;
using Arena.Game.App;
using Arena.Game.Combat.Reactions;
using Arena.Game.Foundation.Pools;
using Arena.Game.Units.Animation;

namespace Arena.Content.Tests.Units;

public class UnitAnimatorTests
{
    private readonly UnitFixture _stage = new();
    private readonly IUnit _hero;

    public UnitAnimatorTests() => _hero = _stage.EnterHero("Lynx");

    private UnitAnimator Animator => (UnitAnimator)_hero.Animator;
    private int IdleStyle => (int)Animator.GetAnimatorFloat("IdleStyleId");

    [Fact]
    public void A_trigger_tells_how_long_its_move_takes_and_plays_another_where_there_is_none()
    {
        var (trigger, index) = MoveTable.Find("hook");
        Assert.Equal(MoveLibrary.Get("hook").Length, Animator.SetTrigger(trigger, index));
        Assert.True(Animator.SetTrigger(trigger, 99) > 0);
        Assert.Equal(0, Animator.SetTrigger(AnimatorTriggerInfo.None) + Animator.GetDuration(AnimatorTriggerInfo.None));
        Assert.Empty(_stage.Log.Errors);

        Assert.Equal(0, Animator.SetTrigger("Nonsense", 2));
        Assert.Contains(_stage.Log.Errors, error => error.Contains("Trigger Nonsense 2"));
    }

    [Fact]
    public void Who_has_nothing_to_do_fidgets_until_something_happens()
    {
        var (idle, special) = (_hero.Stats.Preset.IdleStyle, _hero.Stats.Preset.IdleSpecial);
        var delay = (int)(Animator.SwitchToSpecialIdleDelay * 60);
        Animator.HandleAction("wait");
        _stage.Step(delay - 5);
        Assert.Equal(idle, IdleStyle);
        _stage.Step(10);
        Assert.Equal(special, IdleStyle);

        Animator.HandleAction("look out");
        Assert.Equal(idle, IdleStyle);
        _stage.Step(delay + 5);
        Assert.Equal(special, IdleStyle);
        _stage.Step((int)(Animator.GetDuration("IdleStyle", special) * 60) + 5);
        Assert.Equal(idle, IdleStyle);
    }

    [Fact]
    public void A_hero_fidgets_also_when_he_comes_from_the_lobby()
    {
        _hero.PoseForLobby();
        _stage.Step(600);
        Animator.StartRoutine(_hero.LeaveLobbyPose());
        var delay = (int)(Animator.SwitchToSpecialIdleDelay * 60);
        _stage.Step(delay - 5);
        Assert.Equal(_hero.Stats.Preset.IdleStyle, IdleStyle);
        _stage.Step(10);
        Assert.Equal(_hero.Stats.Preset.IdleSpecial, IdleStyle);
    }

    [Theory]
    [InlineData(AnimatorUtility.SetWeaponTrigger)]
    [InlineData(AnimatorUtility.RotationStartTrigger)]
    [InlineData(AnimatorUtility.IdleStyleTrigger)]
    public void A_minor_trigger_does_not_displace_a_death_of_the_same_frame(string trigger)
    {
        var animator = Animator.Object.Require<Animator>();
        Animator.Death(enable: true, 0);
        Animator.ToggleTrigger(trigger);
        _stage.Step(2);
        Assert.Same(animator.Controller.ClipFor(AnimatorUtility.DeathTrigger2, 0), animator.Move);
    }

    [Fact]
    public void A_skin_that_is_disabled_during_its_special_idle_comes_back_in_its_usual_style()
    {
        var frames = (int)(Animator.SwitchToSpecialIdleDelay * 60) + 5;
        Animator.HandleAction("wait");
        _stage.Step(frames);
        Assert.Equal(_hero.Stats.Preset.IdleSpecial, IdleStyle);
        Animator.Object.SetActive(false);
        Animator.Object.SetActive(true);
        Assert.Equal(_hero.Stats.Preset.IdleStyle, IdleStyle);

        Animator.DisableIdleExecutor();
        _stage.Step(frames);
        Assert.Equal(_hero.Stats.Preset.IdleStyle, IdleStyle);
    }

    [Fact]
    public void All_that_is_shown_of_a_skin_blinks_with_it()
    {
        var skin = Animator.Object;
        var (cape, hat) = (new SceneObject(skin, "cape"), new SceneObject(skin, "hat"));
        foreach (var part in new[] { cape, hat }) part.Add(new FigureRenderer(Animator.SelectedSkin!.Figure));
        hat.SetActive(false);
        skin.SetActive(false);
        skin.SetActive(true);
        Assert.Equal([skin, cape], Animator.ActiveRenderers.Select(renderer => renderer.Object));
    }

    [Fact]
    public void Another_way_to_stand_keeps_what_a_weapon_has_brought()
    {
        var engine = Animator.Object.Require<Animator>();
        var clips = new[] { "jab", "hook", "uppercut" }.Select(MoveLibrary.Get).ToList();
        var animator = Animator.Object.Add(new UnitAnimator
        {
            Preset = Animator.Preset, IdleAnimationsList = new() { Idles = [.. clips.Select((clip, i) => new IdleAnimations(i, clip))] },
        });
        animator.SetIdleClip(1);
        Assert.Same(clips[1], engine.Controller.Clip("jab"));

        engine.Controller = engine.Controller.Replacing("high kick", clips[0]);
        animator.SetIdleClip(2);
        Assert.Equal((clips[2], clips[0]), (engine.Controller.Clip("jab"), engine.Controller.Clip("high kick")));
        animator.SetIdleClip(0);
        Assert.Equal((clips[0], clips[0]), (engine.Controller.Clip("jab"), engine.Controller.Clip("high kick")));
    }

    [Fact]
    public void Saved_parameters_and_layer_weights_can_be_restored()
    {
        var animator = Animator.Object.Require<Animator>();
        Animator.Defend(enable: true, 2);
        (Animator.TurnSpeed, animator.UpperBodyWeight) = (0.5f, 0.3f);
        var (parameters, weights) = (AnimatorUtility.SaveAnimationStates(animator), AnimatorUtility.SaveLayerWeights(animator));
        Animator.Defend(enable: false, 0);
        (Animator.TurnSpeed, animator.UpperBodyWeight) = (0, 1);

        AnimatorUtility.RestoreAnimationState(parameters, animator);
        AnimatorUtility.RestoreLayerWeights(animator, weights);
        Assert.True(animator.Parameters.GetBoolean(AnimatorUtility.DefendTrigger));
        Assert.Equal(2, animator.Parameters.GetInteger(AnimatorUtility.DefendTriggerIndex));
        Assert.Equal((0.5f, 0.3f), (Animator.TurnSpeed, animator.UpperBodyWeight));
    }

    [Fact]
    public void What_clips_call_out_reaches_listeners_and_shows_parts_of_the_skin()
    {
        var spark = new SceneObject(Animator.Object, "spark");
        spark.SetActive(false);
        Animator.BoneSettings.Add(new AnimatorBoneSettings("spark", "check4Hit", "removeEvasion"));
        var heard = new List<string>();
        Animator.RegisterAnimatorEvent(heard.Add);
        var (trigger, index) = MoveTable.Find("jab");
        Animator.SetTrigger(trigger, index);
        _stage.Step(30);
        Assert.Equal(["check4Hit"], heard);
        Assert.True(spark.IsActive);

        Animator.AnimatorEvent("removeEvasion");
        Assert.False(spark.IsActive);
    }

    [Fact]
    public void An_effect_stays_where_its_preset_puts_it()
    {
        var preset = new EffectPreset
        {
            Effect = new(HitEffects.Light.Name), Lifetime = 1, Bone = Bone.Head, AttachToBoneTranslation = true, Offset = new(0, 0, 1),
        };
        _hero.Body.Transform.Forward = Vector3.UnitX;
        _stage.Step();
        var head = Animator.GetBone(Bone.Head).Position;
        var effect = Animator.CreateAndPlayEffect(preset)!;
        Assert.Equal(head + Vector3.UnitX, effect.Transform.Position, (one, other) => Vector3.Distance(one, other) < 1e-3f);
        Assert.Equal(_hero.Body.Transform.Object, effect.Object.Parent);

        preset.NonHumanoidBone = "antenna";
        var error = Assert.Throws<InvalidOperationException>(() => Animator.CreateAndPlayEffect(preset));
        Assert.Contains("antenna", error.Message);
    }

    [Fact]
    public void A_hit_is_seen_as_long_as_its_star_burns()
    {
        Animator.ShowHitEffect(HitEffects.Light.Name, Bone.Head);
        var star = Animator.GetBone(Bone.Head).Object.GetInChildren<EffectPlayer>()!;
        _stage.Step(5);
        Assert.True(star.Object.IsActive && star.IsPlaying);
        _stage.Step(10);
        Assert.False(star.Object.IsActive);
    }

    [Fact]
    public void A_hero_of_a_new_battle_still_stops_when_something_happens_to_him()
    {
        _hero.CombatManager.StartReactions(new WaitForSecondsReactionData { Duration = 9 });
        _stage.Factory.InitUnitSkillsManagers(_hero.Stats.Preset, _hero);
        _hero.Initialize(_hero.Stats.Preset);
        Assert.True(_hero.CanUseSkill);

        _stage.Keys.Hold(Key.W);
        _stage.Step(10);
        Assert.True(_hero.State.Attributes.Has(UnitAttributesUtility.Moving));
        _hero.CombatManager.StartReactions(new WaitForSecondsReactionData { Duration = 9 });
        Assert.False(_hero.State.Attributes.Has(UnitAttributesUtility.Moving));
    }
}
