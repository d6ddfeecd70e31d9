using Arena.Game.Foundation.Sounds;

namespace Arena.Content.Units;

/// <summary>Plays the healing bells when its unit is revived. It polls, because the unit gets a new death handler for the battle.</summary>
internal sealed class RevivalSound : Component, ILateUpdate
{
    private ISoundsManager _sounds = null!;
    private bool _wasDead;

    private IUnit Unit => field ??= Object.Require<IUnit>();

    public void Construct(ISoundsManager sounds) => _sounds = sounds;

    public void LateUpdate(float deltaTime)
    {
        var isDead = Unit.State.Attributes.Has(UnitAttributesUtility.Dead);
        if (_wasDead && !isDead) _sounds.Play(Sfx.PowerHealing);
        _wasDead = isDead;
    }
}
