namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>Gives a case its colour, lean and moment of entry by its place in the row, so that no two neighbours look alike.</summary>
internal sealed class CaseVariety(SceneObject card, Image closed, Image open, SceneObject bossLook) : Component
{
    private static readonly Tone[] Tones = [Tone.Green, Tone.Blue, Tone.Purple, Tone.Red, Tone.CallToAction];

    protected override void OnCreated()
    {
        var place = Object.SiblingIndex;
        var tone = Tones[place % Tones.Length];
        (closed.Sprite, open.Sprite) = (CrateSprites.Closed(tone), CrateSprites.Open(tone));
        card.Rectangle().AnchoredPosition = new(0, place % 2 == 0 ? -9 : 9);
        card.Leaning((2 - place % Tones.Length) * 0.8f).Popping(0.1f + place * 0.06f);
    }

    /// <summary>The view has been bound by now.</summary>
    protected override void OnStart()
    {
        if (bossLook.IsSelfActive) open.Sprite = CrateSprites.OpenBoss;
    }
}
