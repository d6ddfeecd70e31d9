namespace Arena.Common.Metagame.Core;

/// <summary>Something that can be granted to the player.</summary>
public interface IContent : IMatchable<IContent>, ICloneable<IContent>;
