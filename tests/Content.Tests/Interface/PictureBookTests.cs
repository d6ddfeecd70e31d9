using Arena.Engine.Drawing;

namespace Arena.Content.Tests.Interface;

public class PictureBookTests
{
    private static readonly GameSet Set = new(typeof(PictureBookTests).Assembly);

    [Fact]
    public void Every_picture_that_is_asked_for_by_id_is_drawn()
    {
        var (assets, icons) = (Set.Settings.AssetDatabase, Set.Settings.ResourcesViewSettings);
        Assert.DoesNotContain(assets.SpriteAssetSet, asset => asset.Sprite.IsEmpty);
        Assert.DoesNotContain(icons.ResourceViewConfigs, resource => resource.Icon is not { IsEmpty: false });
        Assert.All(Set.Settings.CharacterSkinSetConfig, skin => Assert.All(
            [
                skin.BattleHudSprite, skin.CharactersListSprite, skin.PromoLevelSprite, skin.PromoLevelCompletedSprite,
                skin.PromoCharacterSprite, skin.PromoCharacterGlowSprite,
            ],
            id => Assert.NotNull(assets.GetSpriteAsset(id!).Sprite.Photo)));
        Assert.All(HeroList.All, hero => Assert.NotEqual(icons.DefaultIcon, icons.GetIcon(new($"{hero.Id}Token"))));
    }

    /// <summary>A photo's scene is set only when a player first sees it, so a wrong move would show no sooner.</summary>
    [Fact]
    public void Every_figure_stands_within_its_photo() => Assert.All(
        Set.Settings.AssetDatabase.SpriteAssetSet.Select(asset => asset.Sprite.Photo).OfType<ScenePhoto>()
            .DistinctBy(photo => photo.Name),
        photo =>
        {
            var scene = new Template(photo.Name, photo.SetScene).Spawn(new(), Vector3.Zero);
            var camera = scene.GetInChildren<Camera>()!;
            camera.Target = new(photo.Width, photo.Height);
            var head = camera.ToScreen(scene.Require<FigureRenderer>().Joint(Bone.Head));
            Assert.InRange(head.X, 0, photo.Width);
            Assert.InRange(head.Y, 0, photo.Height);
        });
}
