namespace Arena.Game.Services.Ads;

/// <summary>Lets a short text float up from a place on the canvas.</summary>
public interface IHintService
{
    void Show(Vector3 position, string text);
}
