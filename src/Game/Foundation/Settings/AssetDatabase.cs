using Arena.Common.Metagame.Utils;
using Arena.Engine.Interface.Films;

namespace Arena.Game.Foundation.Settings;

/// <summary>Pictures and films by the ids that the game configuration names. Each id stands once.</summary>
public interface IAssetDatabase
{
    VideoClipAsset GetVideoClipAsset(VideoClipAssetId id);
    SpriteAsset GetSpriteAsset(SpriteAssetId id);

    /// <summary>The first one that there is.</summary>
    SpriteAsset GetFirstSpriteAsset(params IReadOnlyList<SpriteAssetId> ids);
}

public sealed record SpriteAsset(SpriteAssetId Id, Sprite Sprite);

public sealed record VideoClipAsset(VideoClipAssetId Id, VideoClip Video);

public sealed class AssetDatabase : AuthoredAsset, IAssetDatabase
{
    public List<VideoClipAsset> VideoAssetSet { get; set; } = [];
    public List<SpriteAsset> SpriteAssetSet { get; set; } = [];

    public VideoClipAsset GetVideoClipAsset(VideoClipAssetId id)
    {
        AssertUtils.NotEmpty(id, "assetId");
        return VideoAssetSet.GetSingle(asset => asset.Id == id, "with id", id);
    }

    public SpriteAsset GetSpriteAsset(SpriteAssetId id)
    {
        AssertUtils.NotEmpty(id, "assetId");
        return SpriteAssetSet.GetSingle(asset => asset.Id == id, "with id", id);
    }

    public SpriteAsset GetFirstSpriteAsset(params IReadOnlyList<SpriteAssetId> ids)
    {
        AssertUtils.NotNull(ids, "assetIds");
        AssertUtils.IsValidArg(ids.Count > 0, "assetIds");
        foreach (var id in ids)
            if (SpriteAssetSet.SingleOrDefault(asset => asset.Id == id) is { } found)
                return found;
        throw new ConfigurationException($"Can't find {nameof(SpriteAsset)} with id from [{string.Join(",", ids)}]");
    }

    public void AddOrReplaceVideoClipAsset(VideoClipAsset asset)
    {
        VideoAssetSet.RemoveAll(known => known.Id == asset.Id);
        VideoAssetSet.Add(asset);
    }

    public void AddOrReplaceSpriteAsset(SpriteAsset asset)
    {
        SpriteAssetSet.RemoveAll(known => known.Id == asset.Id);
        SpriteAssetSet.Add(asset);
    }
}
