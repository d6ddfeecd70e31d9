/*
 * Lets a tester work one web by hand: on each update GetAction turns the pressed key into an
 * action, and Update spawns or releases the web. Without a Web it only logs.
 */
using Arena.Engine.Input;

namespace Arena.Game.Units.Webs;

public enum EventAction
{
    None,
    SpawnWeb,
    DespawnWeb,
}

public sealed record ActionConfig(EventAction Action, Key Key);

/// <summary>A debugging aid: spawns and releases a web between two fixed points by keys.</summary>
public sealed class MathWebController : Component, IUpdate
{
    public required Transform WebFrom { get; init; }
    public required Transform WebTo { get; init; }
    public IMathWeb? Web { get; set; }

    /// <summary>The first entry whose key went down wins.</summary>
    public List<ActionConfig> KeyConfig { get; set; } = [];

    public void Update(float deltaTime)
    {
        switch (GetAction())
        {
            case EventAction.SpawnWeb:
                World.Logger.Info("Spawn");
                Web?.Spawn(WebFrom, WebTo);
                break;
            case EventAction.DespawnWeb:
                World.Logger.Info("DeSpawn");
                // A MathWeb given 0 seconds still enters its Destroy phase and ends at its next
                // LateUpdate, not within this call.
                Web?.Destroy(0);
                break;
        }
    }

    private EventAction GetAction()
    {
        // An entry with the action None also ends the search and so hides later entries whose keys
        // went down.
        foreach (var (action, key) in KeyConfig)
            if (World.Input.IsPressed(key))
                return action;
        return EventAction.None;
    }
}
