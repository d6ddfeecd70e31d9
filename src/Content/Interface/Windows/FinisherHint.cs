using Arena.Game.Foundation.Input;

namespace Arena.Content.Interface.Windows;

/// <summary>Tells a hero with a finisher that the ultimate's button can also be held.</summary>
internal sealed class FinisherHint(SceneObject hint) : Component
{
    private IUnitFactory? _units;

    public void Construct(IUnitFactory? units = null) => _units = units;

    protected override void OnEnabled() => hint.SetActive(_units?.Player is { } hero && KnowsFinisher(hero));

    private static bool KnowsFinisher(IUnit hero) => hero.CombatManager.ActiveSkills.AllSkills
        .Any(skill => skill is { Family: SkillFamilies.Ultimate, Enabled: true, UseTrigger: ButtonState.HOLD });
}
