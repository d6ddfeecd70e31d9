using Arena.Game.Foundation.Localization;
using Arena.Game.Services.Ads;

namespace Arena.Game.UI.Hints;

/// <summary>Shows short texts that rise and fade above all windows.</summary>
public sealed class UIHintService : Component, IHintService
{
    private LanguageController _languages = null!;

    /// <summary>Has a canvas group on its root and a label in it.</summary>
    public required Template HintTemplate { get; init; }

    public float HintLifeDuration { get; init; } = 4;
    public float MoveHeight { get; init; } = 10;

    /// <summary>Over a hint's life from 0 to 1.</summary>
    public required Curve MoveCurve { get; init; }

    public required Curve OpacityCurve { get; init; }

    public void Construct(LanguageController languages) => _languages = languages;

    /// <param name="position">On the canvas.</param>
    /// <param name="text">Translated when it is the key of a phrase.</param>
    public void Show(Vector3 position, string text) => StartRoutine(Float(position, _languages.Translate(text)));

    private IEnumerator Float(Vector3 start, string text)
    {
        var hint = HintTemplate.Build(World, Object);
        var group = hint.Require<CanvasGroup>();
        hint.GetInChildren<Label>(includeInactive: true)!.Text = text;
        hint.SetActive(true);
        for (var time = 0f; time < HintLifeDuration; time += World.Clock.DeltaTime)
        {
            var life = time / HintLifeDuration;
            hint.Transform.Position = start + Vector3.UnitY * (MoveHeight * Math.Clamp(MoveCurve.At(life), 0, 1));
            group.Alpha = OpacityCurve.At(life);
            yield return null;
        }

        hint.Destroy();
    }
}
