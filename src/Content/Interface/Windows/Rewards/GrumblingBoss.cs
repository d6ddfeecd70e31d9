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
        var beaten = _levels.Get(Math.Max(1, _progress.Get().LevelsCompleted)).Scheme is { } fight ? LevelOrder.BossOf(fight) : null;
        face.Sprite = FaceOf((beaten ?? Furnace.Boss).Figure);
        words.SetKey(beaten == Conductor.Boss ? RewardTexts.ConductorGrumble : RewardTexts.BossGrumble);
    }

    /// <summary>Closer than a portrait, which has to make room for what he wears on his head or back.</summary>
    private static Sprite FaceOf(FigureSpec boss) => PanelSprites.Pane(
        Inks.Coral, Inks.Orange, 2, 0.06f, pictureName: $"beaten {boss.Name}",
        picture: (painter, size) => painter.DrawPhoto(size * new Vector2(-0.5f, -0.8f), size * 2)) with
    { Photo = FigurePhotos.Bust(boss) };
}
