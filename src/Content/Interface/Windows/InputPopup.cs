using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Presentation;

namespace Arena.Content.Interface.Windows;

/// <summary>
/// What the hero is played with: a stick on the left, skills around the big attack on the right. Who plays with keys sees them on the
/// buttons, and has no stick.
/// </summary>
public sealed class InputPopup
{
    private const float AttackSize = 168;
    private const float SkillSize = 108;
    private const float Orbit = 195;
    private const float OuterOrbit = 322;

    /// <summary>Below the pause button, which lies on another layer.</summary>
    private static readonly Place RightHalf = new(new(0.5f, 0), new(1, 1), Align.Lower, default, new(0, -135));

    private static readonly Color Resting = Color.FromHex(0x9C86C4);

    private readonly PlayerInputSettings _settings;

    public InputPopup(PlayerInputSettings settings)
    {
        _settings = settings;
        Template = new("InputPopup", Build);
        Skill = new("SkillInput", skill => AddSkill(skill.Put(Place.Center(SkillSize * Scale, SkillSize * Scale)), Tone.Purple));
    }

    public Template Template { get; }

    /// <summary>For skills that have no button of their own.</summary>
    public Template Skill { get; }

    private bool IsKeyboard => _settings.InputType == InputType.KEYBOARD;

    /// <summary>Who plays with keys only looks at the buttons, and would rather see the enemies behind them.</summary>
    private float Scale => IsKeyboard ? 0.75f : 1;

    /// <summary>Where the attack's middle lies, from the lower right corner.</summary>
    private float Corner => IsKeyboard ? 130 : 162;

    /// <summary>The colour of a family's button.</summary>
    public static Tone ToneOf(string? family) => family switch
    {
        SkillFamilies.Ultimate => Tone.CallToAction,
        SkillFamilies.Attack => Tone.Red,
        Controls.Evade => Tone.Blue,
        _ => Tone.Purple,
    };

    private void Build(SceneObject popup)
    {
        var view = new InputPopupView();
        popup.Put(Place.Fill()).Entering(Align.Lower);
        if (IsKeyboard) popup.Add<ExitFade>();
        else
        {
            // No fade: after a pause the curtain opens over this corner first, and the stick would still be seen in the lobby.
            view.RotationJoystick = popup.Put("rotationJoystick", RightHalf).Add<RotationJoystick>();
            view.Joystick = popup.Put("joystick", Place.LowerLeft(84, 84, 228, 228)).AsStick();
        }

        view.PreparedButtons =
        [
            Prepare(popup, Around(Orbit, 73, SkillSize), SkillFamilies.Ultimate),
            Prepare(popup, Around(0, 0, AttackSize), SkillFamilies.Attack),
            Prepare(popup, Around(Orbit, 190, SkillSize), Controls.Evade),
            Prepare(popup, Around(Orbit, 151, SkillSize), Controls.Gadget),
            Prepare(popup, Around(Orbit, 112, SkillSize), Controls.Power),
            Prepare(popup, Around(OuterOrbit - 14, 191, SkillSize * 0.8f), SkillFamilies.Interaction),
        ];
        view.SlotsForSkills =
        [
            popup.Put("slot1", Around(OuterOrbit, 170, SkillSize)).Rectangle(),
            popup.Put("slot2", Around(OuterOrbit, 132, SkillSize)).Rectangle(),
        ];
        popup.Add(view);
    }

    private SkillButtonPrepared Prepare(SceneObject popup, Place place, string family) =>
        new(AddSkill(popup.Put(family, place), ToneOf(family), family), family);

    private SkillInputView AddSkill(SceneObject skill, Tone tone, string? family = null)
    {
        // Most of the time these two can't be used.
        var isRare = family is SkillFamilies.Ultimate or SkillFamilies.Interaction;
        var disc = skill.AsDisc(isRare ? Tone.Dim : tone, null);
        var look = new AvaliableButtonContoller { Backrgound = disc.Icon, DisabledBackrgoundColor = Resting };
        if (isRare) look.Panel = AddReady(skill, disc, tone, isGreatMoment: family == SkillFamilies.Ultimate);
        if (family == SkillFamilies.Interaction) skill.Add(new WeaponInReach(look));
        if (IsKeyboard && family is not null)
            skill.AddKeyCap(_settings.KeyboardControls.Find(control => control.Action == family)?.Key ?? default);
        skill.Add<AnimatedImage>();

        // The popup lets go of its buttons as it leaves.
        skill.Add<ExitFade>();
        return skill.Add(new SkillInputView
        {
            InputButton = skill.Add<SkillInputButton>(),
            IconPanel = look,
            Cooldown =
                new() { Panel = disc.Cooldown, CooldownImage = disc.CooldownImage, CooldownText = new() { Text = disc.CooldownText } },
        });
    }

    /// <summary>The button in its colour, to be shown while it can be used. Only a great moment sparkles.</summary>
    private static SceneObject AddReady(SceneObject skill, DiscParts disc, Tone tone, bool isGreatMoment)
    {
        var ready = skill.Put("ready", Place.Fill());
        ready.SiblingIndex = disc.Ground.Object.SiblingIndex + 1;
        if (isGreatMoment)
        {
            ready.AddSparks();
            var hint = ready
                .AddWord("finisher", Place.UpperRight(-30, -66, 240, 36), "", Letters.Normal, Color.White, Letters.Inked, Align.Right)
                .Saying(InterfaceTexts.HoldForFinisher);
            ready.Add(new FinisherHint(hint.Object));
        }

        ready.AddImage("ground", Place.Fill(), DiscSprites.Disc(tone));
        return ready;
    }

    private Place Around(float distance, float degrees, float size)
    {
        var (sine, cosine) = MathF.SinCos(degrees * Angles.ToRadians);
        distance *= Scale;
        return Place.At(Align.LowerRight, new(cosine * distance - Corner, sine * distance + Corner), size * Scale, size * Scale) with
        {
            Pivot = Align.Center,
        };
    }
}
