namespace Arena.Content.Interface.Widgets;

/// <summary>Widgets that show what the player is given.</summary>
public static class RewardWidgets
{
    /// <summary>A reward in the frame of its rarity. Best as a square of 120 to 240.</summary>
    public static ContentItemView AsContentItem(this SceneObject owner)
    {
        var size = Math.Min(owner.Rectangle().Width, owner.Rectangle().Height);
        var back = owner.AddImage("back", Place.Fill(), null);
        back.Object.AddWord("mystery", Place.Fill(), "?", size * 0.55f, Inks.Paper, Letters.Printed);
        back.Object.SetActive(false);
        var front = owner.AddImage("front", Place.Fill(), null);
        var face = front.Object;
        return owner.Add(new ContentItemView
        {
            RewardBack = back.Object,
            RewardFront = face,
            RarityBack = back,
            RarityFront = front,
            BackSprites = RaritySprites.Backs,
            FrontSprites = RaritySprites.Fronts,
            Icon = face.AddImage("icon", Place.Center(size * 0.6f, size * 0.6f, 0, size * 0.03f), null),
            ShardIcon = face.AddImage("shard", Place.UpperRight(-size * 0.08f, -size * 0.08f, size / 3, size / 3), ThingIcons.Shard).Object,
            AmountLabel = face.AddWord("amount", Place.Lower(size * 0.02f, size * 0.9f, size * 0.3f),
                "", size / 4, Color.White, Letters.Inked),
        });
    }
}
