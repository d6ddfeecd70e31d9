namespace Arena.Common.Metagame.Utils;

public interface IRandomService
{
    /// <summary>An integer from the smallest value up to but without the largest.</summary>
    int Range(int minValue, int maxValue);

    double Range(double minValue, double maxValue);

    /// <summary>0 is never, 1 is always.</summary>
    bool CheckChance(double chance);

    /// <summary>0 is never, 100 is always.</summary>
    bool CheckChanceInPercents(int chance);
}
