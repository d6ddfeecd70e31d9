using Arena.Content.Enemies.Costumes;
using Arena.Engine.Maths;

namespace Arena.Gallery;

/// <summary>Two figures in the moment in which a limb meets a head.</summary>
internal sealed class Strike
{
    private Strike(PosedFigure attacker, PosedFigure victim, Vector3 contact) => (Attacker, Victim, Contact) = (attacker, victim, contact);

    public PosedFigure Attacker { get; }
    public PosedFigure Victim { get; }
    public Vector3 Contact { get; }

    public static Strike Make(Stage stage, string move, FigureSpec? attacker = null, FigureSpec? victim = null, float gap = 0.14f)
    {
        var hero = stage.Stand(attacker ?? LynxCostume.Figure, 0, 0, 0, move);
        hero.Play(move, hero.ContactOf(move));
        var foe = stage.Stand(victim ?? HoodCostume.First, 0, 1.2f, 180);
        var limb = move == "high kick" ? hero.Foot() : hero.Fist(isLeft: move == "jab");
        var head = foe.Renderer.Joint(Engine.Animation.Bone.Head);
        foe.Transform.Position += (limb - head).Flat() + new Vector3(0, 0, gap);
        foe.Solve(0);
        return new(hero, foe, limb + new Vector3(0, 0, 0.05f));
    }

    /// <summary>In the frame of contact the head already leaves while the fist still touches.</summary>
    public void Hit() => Victim.Play("hit high", 0.016f);
}
