namespace Arena.Common.Metagame.Services;

/// <summary>Purchases in the application store. It never fails: a purchase must not be lost over its statistics.</summary>
public interface IInAppPurchaseStatsProvider
{
    int GetCount();
    double GetTotalUSD();
    void MakePurchase(double purchasePriceUSD);
}

/// <summary>Named counters.</summary>
public interface IInternalStatsProvider
{
    int GetStatValue(string statName);
    void IncrementStatValue(string statName);
}
