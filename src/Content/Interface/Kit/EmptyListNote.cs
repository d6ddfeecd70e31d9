namespace Arena.Content.Interface.Kit;

/// <summary>Shows a note for as long as its own object has no children.</summary>
public sealed class EmptyListNote(SceneObject note) : Component, ILateUpdate
{
    public void LateUpdate(float deltaTime) => note.SetActive(Object.ChildCount == 0);
}
