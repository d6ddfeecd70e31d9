/*
 * Plays the demonstration of each skill with a cut-in and counts the frames in which its side
 * camera shows both hero and victim. All demonstrations of a case share one ground, one after the
 * other, and each is disposed before the next begins.
 */
using Arena.Content.Demonstrations;
using Arena.Engine.Scenery;
using Arena.Game.Cameras;

namespace Arena.Content.Tests.Skills;

public class CutInTests
{
    private const float Edge = ArenaScenery.HalfWidth - 1;

    /// <summary>In the middle, with the border ahead, and in a corner.</summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(Edge, 0, 90)]
    [InlineData(-Edge, -Edge, 0)]
    public void Wherever_a_finisher_or_an_ultimate_begins_hero_and_victim_are_in_its_picture(float x, float z, float bearing)
    {
        var ground = new TrainingGround(ArenaGame.CreateWorld(seed: 1, new MemoryLogger()), showsArena: false);
        var drawing = ground.World.Drawing;
        foreach (var skill in HeroList.Skills.Where(static skill => skill.CutIn is not null))
        {
            var (seen, missed) = (0, 0);
            using var demonstration = new SkillDemonstration(ground, skill, stand: (new(x, 0, z), bearing));
            while (!demonstration.IsOver)
            {
                demonstration.Step();
                // Frames of other cameras count neither as seen nor as missed.
                if (drawing.LiveCamera is not SideCamera) continue;
                if (IsInPicture(demonstration.Hero) && demonstration.Enemies.Any(IsInPicture)) seen++;
                else missed++;
            }

            // Without this minimum, a cut-in that never switched to its camera would have nothing
            // to miss.
            Assert.True(seen > 40, $"{skill} has no picture of its own there.");
            // With 100 frames seen, one missed frame passes and two fail.
            Assert.True(missed < seen * 0.02f, $"{skill}: in {missed} frames somebody is outside, in {seen} both are inside.");
        }

        bool IsInPicture(IUnit unit) => drawing.MainCamera!.InCameraView(unit.Animator.GetBone(Bone.Chest).Position);
    }
}
