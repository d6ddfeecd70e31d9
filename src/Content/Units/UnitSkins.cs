using Arena.Game.Units.Animation;

namespace Arena.Content.Units;

/// <summary>The cast as the game wears it.</summary>
public sealed class UnitSkins
{
    private static readonly Color TargetOutline = Color.FromHex(0xFFE45C);

    private readonly Casting _casting = new();
    private readonly Dictionary<string, Skin> _skins = [];
    private readonly UnitAnimatorPreset _ofHeroes = AnimatorPresets.OfHeroes();

    public UnitAnimatorPreset AnimatorPreset { get; } = AnimatorPresets.OfEnemies();

    /// <summary>One for each hero, under the hero's own name.</summary>
    public CharacterSkinSetConfig OfHeroes() =>
        [.. Roster.Heroes.Select(hero => HeroPictures.SkinOf(new(hero.Name), Of(hero)))];

    public Skin Of(FigureSpec figure)
    {
        if (!_skins.TryGetValue(figure.Name, out var skin))
            _skins[figure.Name] = skin = new() { AssetName = figure.Name, Template = new(figure.Name, root => Build(root, figure)) };
        return skin;
    }

    private static IEnumerable<CutIn> CutInsOf(FigureSpec figure) =>
        HeroList.All.Where(hero => hero.Figure == figure).SelectMany(hero => hero.Skills).Select(skill => skill.CutIn).OfType<CutIn>();

    /// <summary>As large as whatever it is put on: a unit has the size of its figure.</summary>
    private void Build(SceneObject root, FigureSpec figure)
    {
        var moves = _casting.MovesOf(figure);
        var isHero = Roster.IsHero(figure);
        var body = new FigureRenderer(figure);
        root.Add(new Animator(moves.Skeleton, moves.Controller)
        {
            // A crowd of them would drown everything else.
            Footfall = isHero ? MoveSounds.Call(0, MoveSounds.Step) : null,
        });
        root.Add(body);
        root.Add(new LimbStreak { Body = body });

        if (isHero)
        {
            root.Add(new GhostTrail { Body = body });
            root.Add(new WeaponPosture(_casting, body));
        }

        _ = new SceneObject(root, ClipCues.Ground);
        var web = new SceneObject(root, "web");
        web.SetActive(false);
        var cocoon = new Cocoon { Body = body };
        web.Add(cocoon);

        root.Add(new UnitAnimator
        {
            Preset = isHero ? _ofHeroes : AnimatorPreset,

            // Longer than enemies take to come in, or the hero would shake out his arms while they run at him.
            SwitchToSpecialIdleDelay = 8,
            OutlineColor = TargetOutline,
            BoneSettings = [.. CutInsOf(figure).Select(cutIn => cutIn.AddTo(root))],
            ElementContainers = [new(AvatarMeshElement.Web, web.Transform, cocoon.Material)],
        });
    }
}
