namespace Arena.Game.UI.Mediators;

/// <summary>Shows what is granted.</summary>
public sealed class ContentItemViewModelFactory(ResourcesViewSettings resourcesViewSettings, ILogger logger)
{
    public ContentItemViewModel CreateItemViewModel(ContentItem contentItem)
    {
        var item = new ContentItemViewModel();
        FillItemViewModel(item, contentItem);
        return item;
    }

    /// <summary>Leaves the picture alone when it knows none for the content.</summary>
    public void FillItemViewModel(ContentItemViewModel itemViewModel, ContentItem contentItem)
    {
        itemViewModel.ItemRarity.Value = (ContentItemViewModel.Rarity)contentItem.Rarity;
        switch (contentItem.Content)
        {
            case ResourceContent { Resource: var resource }:
                itemViewModel.Amount.Value = resource.Amount;
                itemViewModel.ShowAmountLabel.Value = resource is not (AdToken or ChestSet);
                itemViewModel.ShowShardIcon.Value = resource is CharacterShards;
                itemViewModel.IconSprite.Value = resourcesViewSettings.GetIcon(resource.ToResourceId(logger));
                break;
            case CharacterContent { CharacterId: var character }:
                ShowIconOnly(itemViewModel, new($"{character}Token"));
                break;
            case NoAdsContent:
                ShowIconOnly(itemViewModel, GameResourcesList.DisableAds);
                break;
        }
    }

    private void ShowIconOnly(ContentItemViewModel itemViewModel, ResourceId icon)
    {
        itemViewModel.ShowAmountLabel.Value = false;
        itemViewModel.ShowShardIcon.Value = false;
        itemViewModel.IconSprite.Value = resourcesViewSettings.GetIcon(icon);
    }
}
