using Arena.Content.Skills;
using Arena.Content.Sounds;
using Arena.Game.Foundation.Pools;

namespace Arena.Content.Tests.Moves;

public class MoveTableTests
{
    private static readonly string[] KnownEvents =
    [
        "check4Hit", "check4HitStart", "check4HitEnd", "check4Special", "spawnWeb", "despawnWeb", "startJump", "shoot",
        "addEvasion", "startMove", "stopMove", "removeEvasion", "pickUp", "throw", "ShowDefendEffect", "equipWeapon", "unequipWeapon",
        CutIn.End, .. HeroList.Skills.Select(skill => skill.CutIn).OfType<CutIn>().Select(cutIn => CutIn.BeginOf(cutIn.Move)),
    ];

    [Fact]
    public void Every_move_can_be_played_and_every_row_has_its_moves()
    {
        Assert.All(MoveLibrary.Names, name => Assert.True(MoveLibrary.Get(name).Length > 0, MoveTable.Find(name).Trigger));
        Assert.All(MoveTable.All.SelectMany(row => row.Clips), name => Assert.True(MoveLibrary.Has(name), name));
    }

    [Theory]
    [InlineData("Hit", 0, 1)]
    [InlineData("StandUp", 0)]
    [InlineData("DeathTrigger", 0, 1)]
    [InlineData("DefendTrigger", 0, 1)]
    [InlineData("Evasion", 0)]
    [InlineData("SetWeapon", 0, 1, 2)]
    [InlineData("KnockDown_Up", 0)]
    [InlineData("KnockDown_Down", 0)]
    [InlineData("KnockDown_End", 0)]
    public void Indices_that_the_game_uses_by_itself_exist(string trigger, params int[] indices)
    {
        var controller = new FigureMoves(new()).Controller;
        Assert.All(indices, index => Assert.NotNull(controller.ClipFor(trigger, index)));
    }

    [Fact]
    public void Clips_call_only_what_the_game_listens_for()
    {
        var called = MoveLibrary.Names.SelectMany(name => MoveLibrary.Get(name).Events).ToLookup(e => e.Receiver == "PlaySFX");
        var sounds = typeof(Sfx).GetFields().Select(field => field.GetValue(null)).ToArray();
        Assert.All(called[true], e => Assert.Contains(e.Argument, sounds));
        Assert.All(called[false], e =>
        {
            if (e.Argument is EffectPreset effect) Assert.Contains(EffectBook.All, recipe => recipe.Name == effect.Effect.Tag);
            else Assert.Contains((string?)e.Argument ?? e.Receiver, KnownEvents);
        });
    }

    [Fact]
    public void Every_cut_begins_in_the_clip_that_it_names()
    {
        var cuts = HeroList.Skills.Select(skill => skill.CutIn).OfType<CutIn>().ToList();
        Assert.NotEmpty(cuts);
        Assert.All(cuts, cut => Assert.Contains(MoveLibrary.Get(cut.Move).Events, called => called.Argument is string name
            && name == CutIn.BeginOf(cut.Move)));
    }

    /// <summary>The skill moves the body in these: a clip that carried the skin as well would tear it off.</summary>
    [Theory]
    [InlineData("evade forward")]
    [InlineData("evade left")]
    [InlineData("dash strike")]
    [InlineData("web leap")]
    [InlineData("web yank")]
    [InlineData("web throw spin")]
    [InlineData("air jump")]
    [InlineData("knockdown up")]
    public void Moves_whose_body_a_skill_moves_stay_in_place(string name)
    {
        var clip = MoveLibrary.Get(name);
        for (var time = 0f; time <= clip.Length; time += 0.02f) Assert.Equal(Vector3.Zero, clip.Root?.At(time).Place ?? default);
    }

    public static TheoryData<string, Bone> Blows => new()
    {
        { "jab", Bone.LeftHand }, { "hook", Bone.RightHand }, { "high kick", Bone.RightFoot }, { "cross", Bone.RightHand },
        { "back kick", Bone.RightFoot }, { "haymaker", Bone.RightHand }, { "gut punch", Bone.RightHand },
        { "boot", Bone.RightFoot }, { "side kick", Bone.LeftFoot }, { "palm", Bone.RightHand },
        { "dash strike", Bone.RightHand }, { "power strike", Bone.RightHand }, { "jump strike", Bone.RightHand },
    };

    /// <summary>Damage that comes before or after the fist feels wrong at once.</summary>
    [Theory]
    [MemberData(nameof(Blows))]
    public void A_blow_lands_in_the_frame_in_which_the_limb_arrives(string name, Bone limb)
    {
        var stage = new MoveFixture(new(new() { Stance = MoveLibrary.GuardOf(name) }));
        var reached = new List<float>();
        var landed = -1;
        stage.Animator.Receive("AnimatorEvent", e => landed = e is "check4Hit" ? reached.Count : landed);
        var (trigger, index) = MoveTable.Find(name);
        var length = stage.Animator.SetTrigger(trigger, index);
        for (var time = 0f; time < length; time += 1 / 60f)
        {
            stage.Step();
            reached.Add(stage[limb].Z);
        }

        var farthest = reached.Max();
        var arrived = reached.FindIndex(z => z > farthest - 0.07f);
        Assert.InRange(arrived - landed, -1, 1);
    }
}
