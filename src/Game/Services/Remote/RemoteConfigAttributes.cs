namespace Arena.Game.Services.Remote;

/// <summary>Marks a class whose public members hold configuration objects.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CloudConfigContainerAttribute : Attribute;

/// <summary>Marks a member of such a class whose object can take remote values.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class RemoteConfigAttribute : Attribute;
