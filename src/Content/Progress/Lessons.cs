using Arena.Game.Tutorial;
using static Arena.Game.Tutorial.TutorialTargetObjectTag;

namespace Arena.Content.Progress;

/// <summary>
/// The tutorial. It only points, and the player stays free to do anything else. Every step asks for the window of its target:
/// a step is announced once, and its target has to be there then.
/// </summary>
public static class Lessons
{
    private static readonly CharacterId Hero = LynxHero.Id;
    private static readonly SkillId Skill = CatAndMouse.Id;

    private static readonly ITutorialCondition
        InLobby = new SceneObjectActiveCondition(MainScreen),
        InSkills = new SceneObjectActiveCondition(HeroesScreen),
        AreDetailsOpen = new SceneObjectActiveCondition(TutorialTargetObjectTag.SkillDetailsView),
        HasSkill = new HasSkillCondition(Hero, Skill),
        IsSkillPicked = new SkillSlotSelectedCondition(Hero, Skill),
        IsSecondHeroPicked = new CharacterSlotIndexSelectedCondition(1);

    public static TutorialConfiguration Create() => new()
    {
        AssetName = "tutorial",
        TutorialSequences = [LearnSkill(), BackToLobby(), MeetSecondHero()],
    };

    /// <summary>Waits while the skill is too dear, and is skipped when it was bought on a reward screen.</summary>
    private static TutorialSequence LearnSkill() => new()
    {
        Name = "LearnSkill",
        ActivationConditions = [new CharacterSelectedCondition(Hero), new CanLevelUpSkillCondition(Hero, Skill)],
        CompletionConditions = [HasSkill],
        Steps =
        [
            OpenSkills(),
            Point(SkillSlot, TutorialArrowPosition.BottomLeft, [InSkills], until: IsSkillPicked),
            Point(
                SkillLevelUpButton, TutorialArrowPosition.Left,
                [InSkills, IsSkillPicked, AreDetailsOpen], until: HasSkill),
        ],
    };

    private static TutorialSequence BackToLobby() => new()
    {
        Name = "BackToLobby",
        ActivationConditions = [HasSkill, InSkills],
        CompletionConditions = [HasSkill, InLobby],
        Steps = [Point(HeroesScreenBackButton, TutorialArrowPosition.BottomRight, [InSkills], until: InLobby)],
    };

    private static TutorialSequence MeetSecondHero() => new()
    {
        Name = "MeetSecondHero",
        ActivationConditions = [new CharactersObtainedCountCondition(2)],
        CompletionConditions = [InSkills, IsSecondHeroPicked],
        Steps = [OpenSkills(), Point(HeroSlot, TutorialArrowPosition.Top, [InSkills], until: IsSecondHeroPicked)],
    };

    private static TutorialStep OpenSkills() => Point(HeroesButton, TutorialArrowPosition.Right, [InLobby], until: InSkills);

    private static TutorialStep Point(
        TutorialTargetObjectTag target, TutorialArrowPosition side, ITutorialCondition[] when, ITutorialCondition until) =>
        new() { HighlightObject = target, ArrowPosition = side, ActivationConditions = when, CompletionConditions = [until] };
}
