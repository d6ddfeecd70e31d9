using Arena.Engine.Interface.Clips;

namespace Arena.Game.UI.Views.Badges;

/// <summary>Lets events of other elements turn a switch of an animator.</summary>
public sealed class AnimatorHelper : Component
{
    public required StateAnimator Animator { get; init; }
    public string Param { get; set; } = "";

    public void SetBool(bool value)
    {
        if (Animator.Object.IsActive) Animator.SetBool(Param, value);
    }
}
