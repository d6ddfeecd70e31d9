using Arena.Content.Arenas;
using Arena.Content.Cast;
using Arena.Content.Moves;
using Arena.Engine.Animation;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Scenery;

namespace Arena.Bench.Drawing;

/// <summary>One hero against twelve enemies on the roof, as the player sees it. Everybody strikes or is struck again and again.</summary>
internal sealed class Battle
{
    private const float Crowd = 6.5f;

    private static readonly (string Trigger, int Index)[] Moves = Array.ConvertAll(
        ["jab", "haymaker", "side kick", "hit high", "hook", "evade back", "high kick", "hit low"], MoveTable.Find);

    private readonly Casting _casting = new();
    private readonly List<Animator> _fighters = [];
    private int _turn;

    public Battle(World world, Wardrobe wardrobe)
    {
        var library = new PlaceLibrary();
        var place = ArenaList.Named("rooftop");
        library.Get(place).GetAwaiter().GetResult();
        ArenaTemplate.Of(place, library).Build(world).SetActive(true);

        FigureSpec[] enemies = [.. Roster.Enemies.Take(11), Roster.Bosses[0]];
        wardrobe.Prepare([Roster.Heroes[0], .. enemies]).GetAwaiter().GetResult();
        Enter(world, Roster.Heroes[0], Vector3.Zero);
        for (var i = 0; i < enemies.Length; i++)
        {
            // In half a circle before the hero, in two rows.
            var (sin, cos) = MathF.SinCos((i - 5.5f) / 12 * MathF.PI);
            Enter(world, enemies[i], new Vector3(sin, 0, cos) * (i % 2 == 0 ? Crowd : Crowd / 2));
        }

        var stand = new SceneObject(world, "camera");
        stand.Transform.Position = new(1.6f, 2.45f, -5.2f);
        stand.Transform.LookAt(new(0.1f, 1, 1.6f));
        stand.Add(new Camera { FieldOfView = 48 });
        stand.SetActive(true);
    }

    /// <summary>The next fighter begins his next move. Once every few frames.</summary>
    public void Stir()
    {
        var (trigger, index) = Moves[_turn % Moves.Length];
        _fighters[_turn % _fighters.Count].SetTrigger(trigger, index);
        _turn++;
    }

    private void Enter(World world, FigureSpec figure, Vector3 position)
    {
        var skin = _casting.SkinOf(figure).Build(world);
        skin.Transform.Position = position;
        if (position != Vector3.Zero) skin.Transform.LookAt(Vector3.Zero);
        skin.Require<Animator>().ApplyRootMotion = false;
        skin.SetActive(true);
        _fighters.Add(skin.Require<Animator>());
    }
}
