namespace Arena.Common.Metagame.Entities;

public interface IDateTimeProvider
{
    DateTime UtcNow { get; }
}

public sealed class SystemTimeProvider : IDateTimeProvider
{
    public DateTime UtcNow => DateTime.UtcNow;
}
