namespace Arena.Game.Skills.Heroes.Combo;

internal static class Approach
{
    /// <summary>
    /// Brings a fighter so near that his blow meets its target in the farther half of its box: the clip takes him nearer still,
    /// and nobody boxes chest to chest.
    /// </summary>
    public static IEnumerator StepUp(IUnit fighter, IUnit target, DamageCollider blow, float speed)
    {
        var body = fighter.Body;
        var reach = (blow.ForwardOffset + blow.Size / 3) * body.Transform.LocalScale.X;
        while (target.IsAlive())
        {
            var way = (target.Body.Position - body.Position).Flat();
            var missing = way.Length() - reach;
            if (missing <= 0) yield break;
            body.Move(way.NormalizedOrZero() * MathF.Min(missing, speed * fighter.World.Clock.DeltaTime));
            yield return null;
        }
    }
}
