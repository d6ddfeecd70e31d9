using Arena.Game.Skills.Heroes.Finishers;
using Arena.Game.Skills.Heroes.Webs;

namespace Arena.Content.Heroes.Lynx;

/// <summary>The two buttons that several of his skills share. Each of those skills brings its launcher along.</summary>
internal static class LynxLaunchers
{
    public const float LineLength = 12;

    /// <summary>The gadget's button, and skills that it starts.</summary>
    public static IReadOnlyList<Ability> OnTheLine(params ActiveSkillModel[] skills) =>
    [
        Ability.Press(Controls.Gadget, Line()),
        .. skills.Select(skill => Ability.Launched(Controls.Gadget, skill)),
    ];

    public static IReadOnlyList<Ability> Finishing(ActiveSkillModel finisher) => Finishers.Abilities(
        new FatalitySkillModel { Key = "finishers", FatalityList = [KneeToMeetYou.Model(), ReturnToSender.Model()] }, finisher);

    /// <summary>A hold takes an enemy's weapon if he has one, else throws him if he is near, else pulls him in.</summary>
    private static WebSkillLauncherModel Line()
    {
        var launcher = WebSkills.Launcher("line", VictimSearches.Standing(LineLength));
        launcher.Cooldown = 6;

        launcher.WebThrowSkillModels = [YoYo.WeaponThrow(), YoYo.EnemyThrow()];
        launcher.WebYankSkillModels = [ReelIn.Model()];
        launcher.WebStrikeSkillModels = [ZipKick.BootsFirst()];
        launcher.WebStrikeSkillModelsVariant2 = [ZipKick.FistFirst()];
        return launcher;
    }
}
