namespace Arena.Game.Login;

public enum TriggerableActionTriggerType
{
    Login = 0,
    PreloadState = 1,
}

/// <summary>Something that the game flow waits for at one of its moments, usually a popup.</summary>
public interface ITriggerableAction
{
    /// <summary>Higher runs earlier.</summary>
    int Priority { get; }

    Task Trigger();
}
