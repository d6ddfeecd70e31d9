namespace Arena.Game.Lobby;

/// <summary>Renders one hero into a texture for the interface.</summary>
public interface IUnitStand
{
    PictureTarget CurrentTexture { get; }

    /// <summary>The stand renders only while it has a watcher.</summary>
    void AddWatcher();

    void RemoveWatcher();

    /// <summary>Does nothing for null and for the preset that is already shown, whatever the skin.</summary>
    void SetCharacter(UnitPreset? unitPreset, Skin skin);

    /// <param name="angle">In degrees, about the vertical.</param>
    void RotateCharacter(float angle);

    void ResetRotation();
}
