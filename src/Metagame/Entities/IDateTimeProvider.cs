/*
 * Supplies the current UTC time that timers, accept logs and subscriptions read.
 */
namespace Arena.Common.Metagame.Entities;

public interface IDateTimeProvider
{
    DateTime UtcNow { get; }
}
