using Arena.Game.Cameras;

namespace Arena.Game.App;

/// <summary>The poses of the hero before and after a battle.</summary>
public static class HeroPoses
{
    private const float TurnDuration = 0.3f;

    /// <summary>Degrees from the spawn point's direction: towards the lobby camera behind it, and slightly past.</summary>
    private const float LobbyBearing = 190;

    /// <summary>Degrees from the way that the view looks: from there one sees his face and his raised fist.</summary>
    private const float VictoryBearing = 145;

    public static void PoseForLobby(this IUnit hero)
    {
        var preset = hero.Stats.Preset;
        hero.Body.Transform.Rotation = Rotations.Euler(0, LobbyBearing, 0) * hero.Body.Transform.Rotation;
        SetIdle(hero, preset.StandConfig.Idle, preset.StandConfig.Idle);
    }

    /// <summary>Turns back to the arena, unless the player takes over before.</summary>
    public static IEnumerator LeaveLobbyPose(this IUnit hero)
    {
        var (preset, body) = (hero.Stats.Preset, hero.Body.Transform);
        SetIdle(hero, preset.IdleStyle, preset.IdleSpecial);
        hero.Animator.HandleAction("leaveLobby");
        var from = body.Rotation;
        var share = 0f;
        while (share < 1 && !IsBusy(hero))
        {
            share = Math.Min(share + hero.World.Clock.DeltaTime / TurnDuration, 1);
            body.Rotation = Rotations.Euler(0, -LobbyBearing * Ease.Smooth(share), 0) * from;
            yield return null;
        }
    }

    /// <summary>He finishes his last move first. Then he turns his back on the last enemy, and his face to the player.</summary>
    public static IEnumerator Celebrate(this IUnit hero, IThirdPersonCamera view)
    {
        hero.IsActive = false;
        hero.Movement.StopMove();
        UnitUtils.MadeInvulnerable(hero);
        while (hero.CombatManager.ActiveSkills.HasActive || hero.CombatManager.ReactionManager.HasActive) yield return null;
        if (hero.IsDyingOrDead()) yield break;
        hero.Animator.ToggleTrigger(AnimatorUtility.VictoryTrigger);

        var (body, from) = (hero.Body.Transform, hero.Body.Transform.Rotation);
        var turn = Angles.Difference(Angles.BearingOf(body.Forward), view.AxisRotations.X + VictoryBearing);
        for (var share = 0f; share < 1;)
        {
            share = Math.Min(share + hero.World.Clock.DeltaTime / TurnDuration, 1);
            body.Rotation = Rotations.Euler(0, turn * Ease.Smooth(share), 0) * from;
            yield return null;
        }
    }

    private static bool IsBusy(IUnit hero) =>
        hero.CombatManager.ActiveSkills.HasActive || hero.State.Attributes.Has(UnitAttributesUtility.ControlledByJoystick);

    private static void SetIdle(IUnit hero, int idle, int special)
    {
        hero.Animator.SetStyles(idle, special, hero.Stats.Preset.MoveStyle);
        hero.Animator.ToggleTrigger(AnimatorUtility.IdleStyleTrigger);
    }
}
