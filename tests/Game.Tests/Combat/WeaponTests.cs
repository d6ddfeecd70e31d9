/*
 * Checks how a weapons manager equips, drops and notices weapons, and how far shots stray. The
 * constructor prepares one enemy with a hand bone, a preset and a manager built from a small
 * container, and the tests then drive that manager. Results are read from the unit's attributes,
 * the skills noted by its task manager and the style texts noted by its fake animator. Weapons
 * come from a helper that builds a preset whose skill key equals its name, so skill lists can be
 * compared by weapon name.
 */
using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Pools;
using Arena.Game.Foundation.Sounds;
using static Arena.Game.Units.Attributes.UnitAttributesUtility;

namespace Arena.Game.Tests.Combat;

public class WeaponTests
{
    private readonly CombatStage _ring = new();
    private readonly FakeUnit _unit;
    private readonly WeaponsManager _weapons = new();
    private readonly NoTasks _skills;

    public WeaponTests()
    {
        _unit = _ring.Add(UnitType.Enemy);
        _skills = (NoTasks)_unit.CombatManager.SkillTaskManager;
        // The fake animator answers requests for a bone with this transform and throws without it,
        // so it must be set before a weapon is equipped.
        _unit.FakeAnimator.Skin = new SceneObject(_unit.Object, "hand").Transform;
        // Doubling the unit lets a test see that a weapon in the hand takes on the scale of its
        // holder.
        _unit.Transform.LocalScale = new(2);
        // Idle style 7 differs from the weapons' 3 and 4, which shows when the unit has fallen
        // back to its own style.
        _unit.FakeStats.Preset = new() { Id = new("Thug"), IdleStyle = 7 };
        _unit.Weapons = _weapons;

        var container = new Container();
        container.Instance(_ring.Arena.World);
        container.Instance<IPoolsManager>(new NoPools());
        container.Instance<ISoundsManager>(_ring.Sounds);
        _weapons.Construct(container);
        _unit.Object.Add(_weapons);
    }

    [Fact]
    public void The_one_in_the_hand_gives_its_skills_and_styles()
    {
        var (bat, pistol) = (Weapon("bat", WeaponType.Melee, 3), Weapon("pistol", WeaponType.Range, 4));
        var replaced = new List<string>();
        _weapons.ReplaceWeapon += (now, before) => replaced.Add($"{now.Preset} {before?.Preset}");
        _weapons.EquipWeapon(bat);
        _weapons.EquipWeapon(pistol);
        // The first text ends in a space because nothing was held before the bat.
        Assert.Equal(["bat ", "pistol bat"], replaced);
        Assert.Equal(["pistol"], _skills.Skills);
        Assert.True(_unit.State.Attributes.HasAny(EquippedRangeWeapon) && _unit.State.Attributes.Has(EquippedWeapon));
        Assert.Equal(2, _weapons.CurrentWeapon!.Transform.Scale.Y, 1e-4f);
        Assert.Equal("Styles 4 0 0", _unit.FakeAnimator.Shown[^1]);

        // The push of 6 acts on a body of mass 2, hence the expected velocity of 3. The bat
        // equipped earlier comes back into the hand with its skill and style.
        var dropped = _weapons.DropCurrentWeapon(destroy: false, new(0, 0, 6))!;
        Assert.Equal(["bat"], _skills.Skills);
        Assert.Equal("Styles 3 0 0", _unit.FakeAnimator.Shown[^1]);
        Assert.Equal((null, false, new Vector3(0, 0, 3)), (dropped.Object.Parent, dropped.IsEquipped, dropped.Rigidbody.Velocity));
        Assert.Same(dropped, _weapons.LastDroppedWeapon);

        // Destroying leaves no weapon to return, hence null; the later drop from an empty hand
        // gives null too.
        Assert.Null(_weapons.DropCurrentWeapon(destroy: true, default));
        Assert.Empty(_skills.Skills);
        Assert.False(_weapons.IsEquipped);
        Assert.Equal("Styles 7 0 0", _unit.FakeAnimator.Shown[^1]);
        Assert.Null(_weapons.DropCurrentWeapon(destroy: false, default));
    }

    [Fact]
    public void One_on_the_ground_is_noticed_and_becomes_a_new_one_in_the_hand()
    {
        _weapons.EquipWeapon(Weapon("bat", WeaponType.Melee, 3));
        _ring.Arena.Step();
        // A held weapon has a trigger collider too, yet must not count as lying around.
        Assert.Empty(_weapons.WeaponsAround);
        var dropped = _weapons.DropCurrentWeapon(destroy: false, default)!;
        _ring.Arena.Step(2);
        Assert.Equal([dropped], _weapons.WeaponsAround);

        _weapons.EquipWeapon(dropped);
        // Equipping from the ground builds a fresh weapon and destroys the one picked up, so a
        // reference to the dropped one is dead afterwards.
        Assert.False(dropped.IsAlive());
        Assert.Equal((null, true), (_weapons.LastDroppedWeapon, _weapons.CurrentWeapon!.IsAlive()));
        Assert.Empty(_weapons.WeaponsAround);
    }

    [Fact]
    public void Without_its_settings_a_weapon_gives_no_skills()
    {
        var bat = Weapon("bat", WeaponType.Melee, 3);
        bat.UseWeaponSettings = false;
        _weapons.EquipWeapon(bat);
        Assert.True(_weapons.IsEquipped);
        Assert.Empty(_skills.Skills);
    }

    [Fact]
    public void A_gun_that_is_out_of_the_hand_for_aiming_is_destroyed_with_its_unit()
    {
        _weapons.EquipWeapon(Weapon("pistol", WeaponType.Range, 4));
        var gun = _weapons.CurrentWeapon!;
        // Detached from the hand, the gun no longer goes down with the unit's hierarchy, so the
        // manager has to destroy it.
        gun.Object.SetParent(null);
        _unit.Object.Destroy();
        _ring.Arena.Step();
        Assert.False(gun.IsAlive());
    }

    [Fact]
    public void A_unit_without_an_animator_equips_nothing()
    {
        _unit.Animator = null!;
        _weapons.EquipWeapon(Weapon("bat", WeaponType.Melee, 3));
        Assert.False(_weapons.IsEquipped || _unit.State.Attributes.Has(EquippedWeapon));
    }

    /// <summary>
    /// The limits fit a sideways offset of up to the radius on two axes: the corner is 0.5 × √2 ≈
    /// 0.707 away, and atan(0.707 / 5) ≈ 8.1 degrees. At distance 0 the expected 35.3 is atan(0.707
    /// / 1), as if the distance were 1.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 0)]
    [InlineData(0.5f, 5, 8.1f)]
    [InlineData(0.5f, 0, 35.3f)]
    public void Shots_stray_by_their_radius_at_a_distance(float radius, float distance, float mostDegrees)
    {
        var forward = Vector3.Normalize(new(1, 0.3f, 1));
        var farthest = 0f;
        for (var i = 0; i < 500; i++)
            farthest =
                MathF.Max(farthest, Vectors.Angle(forward, GunUtility.GetSpread(_ring.Arena.World.Random, forward, radius, distance)));
        // The lower bound makes sure that shots really reach near the edge and don't merely stay
        // within it.
        Assert.InRange(farthest, mostDegrees * 0.8f, mostDegrees + 0.1f);
    }

    /// <summary>
    /// Builds the same body for melee and ranged presets: a mass of 2 that the drop test relies on,
    /// a small solid box, and a trigger sphere of radius 1.
    /// </summary>
    private static WeaponPreset Weapon(string name, WeaponType type, int idle) => new()
    {
        AssetName = name,
        EquipType = WeaponEquipType.Right,
        WeaponType = type,
        WeaponRightHand = new(name, root =>
        {
            root.Add(new Rigidbody { Mass = 2 });
            root.Add(new BoxCollider { Size = new(0.1f) });
            root.Add(new SphereCollider { Radius = 1, IsTrigger = true });
            root.Add<MeleeWeapon>();
        }),
        UseWeaponSettings = true,
        SettingsForUnit = new() { IdleDefault = idle, ActiveSkillContainers = [new(new Skill { Key = name })] },
    };

    private sealed class Skill : ActiveSkillModel
    {
        public override IActiveSkill CreateSkill(IUnit unit, Container container) => new EmptySkill();
    }

    private sealed class NoPools : IPoolsManager
    {
        /// <summary>
        /// Gives null for any key, so code under test has to cope without a pooled element.
        /// </summary>
        T? IElementPools<PoolableElement>.RetrieveElement<T>(string key, Action<T>? preCreate) where T : class => null;

        public void ReturnElement(PoolableElement element, string key)
        {
        }
    }
}
