namespace Arena.Game.UI.Windows.Respawn;

/// <summary>Only shows the popup. The game's flow hears what the player chooses.</summary>
public sealed class RespawnViewMediator : WindowMediator<RespawnViewModel>;
