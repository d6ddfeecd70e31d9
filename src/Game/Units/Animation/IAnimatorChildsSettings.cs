/*
 * Lets clip events show and hide pieces of a skin. UnitAnimator.AnimatorEvent compares each event
 * name with both keys and calls Enable or Disable. The bone variant looks its object up by name on
 * every call, while the object variant switches a fixed list and ignores the unit.
 */
namespace Arena.Game.Units.Animation;

/// <summary>Shows a part of a skin from one event of its clips to another.</summary>
public interface IAnimatorChildsSettings
{
    string EnableKey { get; }
    string DisableKey { get; }
    void Enable(IUnit unit);
    void Disable(IUnit unit);
}

public sealed record AnimatorBoneSettings(string BoneName, string EnableKey, string DisableKey) : IAnimatorChildsSettings
{
    public void Enable(IUnit unit) => Find(unit).SetActive(true);
    public void Disable(IUnit unit) => Find(unit).SetActive(false);

    /// <summary>
    /// A missing bone throws, which also keeps AnimatorEvent from reaching the parts after it.
    /// </summary>
    private SceneObject Find(IUnit unit) => unit.Animator.GetBone(BoneName)?.Object
        ?? throw new InvalidOperationException($"The skin of '{unit.Body.Transform}' has no '{BoneName}' to show or hide.");
}

public sealed record AnimatorSceneObjectSettings(string EnableKey, string DisableKey, params IReadOnlyList<SceneObject> Objects)
    : IAnimatorChildsSettings
{
    public void Enable(IUnit unit) => SetActive(true);
    public void Disable(IUnit unit) => SetActive(false);

    private void SetActive(bool isActive)
    {
        foreach (var sceneObject in Objects) sceneObject.SetActive(isActive);
    }
}
