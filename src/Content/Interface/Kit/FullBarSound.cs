using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Interface.Kit;

/// <summary>Announces that a bar has filled up. One that is full when it appears stays silent.</summary>
public sealed class FullBarSound(Image bar) : Component, ILateUpdate
{
    private ISoundsManager? _sounds;
    private bool _wasFull;

    public void Construct(ISoundsManager? sounds = null) => _sounds = sounds;

    public void LateUpdate(float deltaTime)
    {
        var isFull = bar.FillAmount >= 1;
        if (isFull && !_wasFull) _sounds?.Play(Sfx.PowerFull);
        _wasFull = isFull;
    }

    protected override void OnEnabled() => _wasFull = true;
}
