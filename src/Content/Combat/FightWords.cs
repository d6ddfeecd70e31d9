using Arena.Game.Combat.Messages;
using static Arena.Game.Combat.Messages.CombatMessageType;

namespace Arena.Content.Combat;

/// <summary>The numbers that jump out of fighters. Misses and gathered power speak for themselves.</summary>
public static class FightWords
{
    private static readonly Curve Pop = Curve.Smooth((0, 0), (0.12f, 1), (0.3f, 0.7f), (1, 0.55f));
    private static readonly Curve Rise = Curve.Linear((0, 0), (0.25f, 0.7f), (1, 1));

    public static CombatMessagesViewSettings Create() => new()
    {
        SpawnLabelOnUnitBone = Bone.UpperChest,
        AvailableTypes = Damage | CriticalDamage | Heal | Vampirism | Block | Evade,
        TypesDecoder = new()
        {
            Decoders = [new(Block, DamageChains.Guarded), new(CriticalDamage, Carrying(DamageAttributesUtility.ComboFinished))],
        },
        DefaultView = Number(0xFFFFFF, 1),
        ViewSettingsMap =
        [
            new(new(CriticalDamage, UnitType.Enemy), Number(0xFF4FA0, 1.6f)),
            new(new(Damage, UnitType.Enemy), Number(0xFFD628, 1)),
            new(new(Damage | CriticalDamage, UnitType.Player), Number(0xFF4A3A, 1.15f)),
            new(new(Heal | Vampirism, UnitType.Player), Number(0x6BEB8A, 1) with { MessageFormat = "+{0}" }),
        ],
    };

    private static MessageViewSettings Number(int color, float size) => new()
    {
        TextColor = new((0, Color.FromHex(color)), (0.7f, Color.FromHex(color)), (1, Color.FromHex(color, 0))),
        Lifetime = new(0.7f, 0.9f),
        Size = new(0.2f, size),
        Rotation = new(-10, 10),
        MoveOffset = new Vector4(0.75f, 0.85f, 0.2f, 0.3f),
        SizeCurve = Pop,
        MoveCurve = Rise,
    };

    private static CounterReactionLaunchCondition Carrying(DamageAttribute attribute) => new(
        new UnitAndCondition(),
        new DamageAttributeCondition(attribute, AttributeConditionOperator.Included));
}
