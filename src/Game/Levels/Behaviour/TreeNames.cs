/*
 * Keeps the keys in one place, so that trees and game code spell them alike. Each value equals the
 * name of its constant. The compiler copies constants into the assemblies that use them, so after
 * a change of value those must be rebuilt too.
 */
namespace Arena.Game.Levels.Behaviour;

/// <summary>Variables and events that enemies' trees share with the game.</summary>
public static class TreeNames
{
    public const string Unit = "Unit";
    public const string Target = "Target";
    public const string TargetDead = "TargetDead";
    public const string Health = "Health";
    public const string Tactic = "Tactic";
    public const string PointOfInterest = "PointOfInterest";
    public const string WaitMin = "WaitMin";
    public const string WaitMax = "WaitMax";
    public const string AttackIntervalMin = "AttackIntervalMin";
    public const string AttackIntervalMax = "AttackIntervalMax";
    public const string AttacksInARowAvailable = "AttacksInARowAvailable";
    public const string AttackCooldown = "AttackCooldown";

    /// <summary>A hit has stopped the enemy.</summary>
    public const string TakeHit = "TakeHit";

    public const string SetTactic = "SetTactic";
}
