namespace Arena.Game.Units;

/// <summary>What changes about a unit during a fight.</summary>
public interface IUnitState
{
    IUnitAttributesState Attributes { get; }
    IReadOnlyReactiveProperty<int> Health { get; }
    IReadOnlyReactiveProperty<int> HealthLimit { get; }

    /// <summary>0 to 100. Finishers and the ultimate spend it.</summary>
    IReadOnlyReactiveProperty<int> AttackPower { get; }

    /// <summary>0 to 1, and 0 without a limit.</summary>
    float HealthNormalized { get; }

    int Level { get; }

    /// <summary>While set, the stick does not move the unit.</summary>
    bool DisableInput { get; set; }

    void InitHealthLimit(int maxHp);
    void InitAttackPower(int power);
    void ReceiveHealth(int health);
    void SpendHealth(int health);
    void ReceiveAttackPower(int attackPower);
    void SpendAttackPower(int attackPower);
}
