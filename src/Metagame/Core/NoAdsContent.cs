namespace Arena.Common.Metagame.Core;

/// <summary>Interstitial advertisements are gone for good.</summary>
public class NoAdsContent : IContent
{
    public virtual bool IsMatch(IContent? other) => other is NoAdsContent;
    public virtual IContent Clone() => new NoAdsContent();
}
