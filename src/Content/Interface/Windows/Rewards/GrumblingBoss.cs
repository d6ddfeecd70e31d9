using Arena.Common.Metagame.Services;
using Arena.Content.Levels;
using Arena.Game.Foundation.Localization;
using Arena.Game.Levels.Schemes;

namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>The boss who has just been beaten sees his loot go.</summary>
internal sealed class GrumblingBoss(Image face, LocalizedTextMeshController words) : Component
{
    private ICampaignProgressProvider _progress = null!;
    private ILevelsStructureProvider _levels = null!;

    public void Construct(ICampaignProgressProvider progress, ILevelsStructureProvider levels) => (_progress, _levels) = (progress, levels);

    protected override void OnEnabled()
    {
        var level = _levels.Get(Math.Max(1, _progress.Get().LevelsCompleted));
        var beaten = (level.Scheme is { } fight ? LevelOrder.BossOf(fight) : null) ?? Furnace.Boss;
        face.Sprite = FaceOf(beaten.Figure);
        words.SetKey(PhraseList.GrumbleOf(beaten.Id));
    }

    /// <summary>Closer than a portrait, which has to make room for what he wears on his head or back.</summary>
    private static Sprite FaceOf(FigureSpec boss) => PanelSprites.Pane(
        Inks.Coral, Inks.Orange, 2, 0.06f, pictureName: $"beaten {boss.Name}",
        picture: (painter, size) => painter.DrawPhoto(size * new Vector2(-0.5f, -0.8f), size * 2)) with
    { Photo = FigurePhotos.Bust(boss) };
}
