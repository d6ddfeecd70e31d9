namespace Arena.Game.Skills.Heroes.Webs.Throws;

public enum WebThrowStage
{
    Pull,
    Rotate,
    Throw,
}

/// <summary>What happens to the thrown object in each stage of one throw.</summary>
public interface IThrowingObjectBehaviour
{
    event Action<string>? OnThrowAction;

    /// <summary>The object is let go.</summary>
    event Action? RemoveWebAction;

    Transform ThrowingObject { get; }

    void OnUse();

    IEnumerator StageBehaviour(WebThrowStage stage);

    void SkillInterrupt(WebThrowStage stage);

    void SkillComplete();
}
