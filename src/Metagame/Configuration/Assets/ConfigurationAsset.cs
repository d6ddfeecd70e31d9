namespace Arena.Common.Metagame.Configuration.Assets;

/// <summary>Something authored and stored by itself. It has no public members: they would show up in the JSON form.</summary>
public abstract class ConfigurationAsset;
