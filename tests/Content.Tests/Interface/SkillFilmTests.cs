using Arena.Content.Demonstrations;
using Arena.Engine.Drawing;
using Arena.Engine.Effects;
using Arena.Engine.Interface.Films;

namespace Arena.Content.Tests.Interface;

public class SkillFilmTests
{
    private readonly MemoryLogger _log = new();
    private readonly FilmStudio _studio = new();

    [Fact]
    public async Task Films_that_play_together_have_a_world_each_and_later_ones_take_those_over()
    {
        var (first, second) = (await Start(ZipKick.Skill), await Start(ReelIn.Skill));
        var worlds = new[] { first.Camera!.World, second.Camera!.World };
        Assert.NotSame(worlds[0], worlds[1]);

        first.Dispose();
        second.Dispose();

        // The player clicks through the tree faster than films are set up.
        for (var i = 0; i < 5; i++) _studio.ClipOf(YoYo.Skill).Start!(new(462, 333), _log).Dispose();
        using var third = await Start(BallOfYarn.Skill);
        Assert.Contains(third.Camera!.World, worlds);
        Assert.Equal(2, Figures(third).Count());
        Assert.Empty(_log.Errors);
    }

    [Theory]
    [InlineData(462, 333)]
    [InlineData(384, 384)]
    public async Task A_film_ends_and_shows_the_hero_and_a_distant_enemy_large_in_a_picture_of_any_shape(int width, int height)
    {
        using var film = await Start(ReelIn.Skill, new(width, height));
        for (var frame = 0; !film.IsOver; frame++)
        {
            Assert.True(frame < 600, "It never ends.");
            film.Step();
            Assert.All(Figures(film), figure =>
            {
                AssertInPicture(film.Camera!, figure.Middle);
                var metre = film.Camera!.ToScreen(figure.Middle).Y - film.Camera.ToScreen(figure.Middle + Vector3.UnitY).Y;
                Assert.True(metre > height / 5f, $"A metre of {figure.Figure.Name} is {metre} pixels high.");
            });
        }
    }

    [Fact]
    public async Task Every_still_shows_the_hero_while_an_effect_of_his_skill_plays()
    {
        foreach (var skill in HeroList.Skills.Where(skill => !skill.IsPassive))
        {
            using var still = await SetUp(_studio.StillOf(skill, 540, 384).Start(new(540, 384), _log));
            AssertInPicture(still.Camera!, Figures(still).Single(figure => figure.Figure == HeroList.OwnerOf(skill).Figure).Middle);
            var effects = still.Camera!.World.Drawing.Of<DrawnEffect>();
            Assert.True(skill.Demo.StillAt is not null || effects.Any(effect => effect is EffectPlayer { IsPlaying: true }), $"{skill}");
        }
    }

    [Fact]
    public void A_skill_that_works_by_itself_keeps_its_still() => Assert.Null(_studio.ClipOf(NineLives.Skill).Start);

    private static IEnumerable<FigureRenderer> Figures(IFilm film) =>
        film.Camera!.World.Drawing.Of<FigureRenderer>().Cast<FigureRenderer>().Where(figure => figure.Flat is null);

    private static void AssertInPicture(Camera camera, Vector3 point)
    {
        var seen = camera.ToScreen(point);
        Assert.InRange(seen.X, 0, camera.PictureSize.X);
        Assert.InRange(seen.Y, 0, camera.PictureSize.Y);
    }

    private Task<IFilm> Start(SkillDefinition skill, PictureTarget? target = null) =>
        SetUp(_studio.ClipOf(skill).Start!(target ?? new(462, 333), _log));

    private async Task<IFilm> SetUp(IFilm film)
    {
        while (film.Camera is null)
        {
            Assert.Empty(_log.Errors);
            await Task.Delay(5);
        }

        return film;
    }
}
