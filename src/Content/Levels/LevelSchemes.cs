using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using static Arena.Content.Levels.Fights;
using static Arena.Content.Levels.SpawnPlaces;

namespace Arena.Content.Levels;

/// <summary>What happens in each fight. The first ones introduce enemies one by one.</summary>
public sealed class LevelSchemes
{
    public LevelSchemes(UnitPresets units)
    {
        FirstPass = WriteFirstPass(FoeOf);
        Repeated = WriteRepeated(FoeOf);
        Later = LaterFights.Write(FoeOf);

        Foe FoeOf(EnemyDefinition enemy) => new(units.Of(enemy));
    }

    /// <summary>The story's. <see cref="LevelOrder"/> says where and when each takes place.</summary>
    public IReadOnlyList<LevelScheme> FirstPass { get; }

    /// <summary>
    /// Drawn by chance between the others, with whoever may come by then. Each has at least two brutes: plain combos keep all other
    /// enemies from striking, so it is the brutes who make the player evade and use his skills.
    /// </summary>
    public IReadOnlyList<LevelScheme> Repeated { get; }

    /// <summary>For the levels after the story that have a fight of their own. <see cref="LevelOrder"/> says which.</summary>
    public IReadOnlyList<LevelScheme> Later { get; }

    public IReadOnlyList<LevelScheme> All => [.. FirstPass, .. Repeated, .. Later];

    public LevelScheme Named(string fight) => All.SingleOrDefault(scheme => scheme.AssetName == fight)
        ?? throw new KeyNotFoundException($"There is no fight '{fight}'.");

    private static LevelScheme[] WriteFirstPass(Func<EnemyDefinition, Foe> foe)
    {
        Foe thug = foe(Thug.First), hood = foe(Hood.First), punk = foe(Punk.First);
        Foe acrobat = foe(Acrobat.First), brute = foe(Brute.First);
        Foe gunman = foe(Gunman.First), gunner = foe(Gunner.First);
        Foe lobber = foe(Lobber.First), batter = foe(Thug.Second), cat = foe(Hood.Second), furnace = foe(Furnace.Boss);
        return
        [
            Fight("welcome party", AttackTokens.Gentle,
                Waiting(thug.From(Inside), thug.From(Inside)),
                Wave(0.6f, thug.From(North), thug.From(West).After(3)),
                Wave(0.9f, thug.From(North), thug.From(East).After(2), thug.From(South).After(7)),
                Wave(1, thug.From(West), thug.From(North).After(6))),
            Fight("the neighbours", AttackTokens.Gentle,
                Waiting(thug.From(Inside), hood.From(Inside)),
                Wave(0.5f, thug.From(East), hood.From(North), thug.From(West).After(2)),
                Wave(0.7f, hood.From(West), hood.From(East), thug.From(North).After(2)),
                Wave(0.9f, thug.From(South), hood.From(North).After(2), thug.From(East).After(4))),
            Fight("loud music", AttackTokens.Gentle,
                Wave(0, punk.From(North), thug.From(North)),
                Wave(0.5f, hood.From(West), thug.From(East), punk.From(North).After(2)),
                Wave(0.7f, punk.From(South), punk.From(BackDoor), hood.From(East).After(1), thug.From(West).After(3)),
                Wave(0.9f, punk.From(North), thug.From(East).After(2), hood.From(West).After(4))),
            Fight("the man in the hat", AttackTokens.Usual,
                Waiting(thug.From(Inside), thug.From(Inside)),
                Wave(0.5f, gunman.From(North), hood.From(East), thug.From(West).After(2)),
                Wave(0.8f, punk.From(West), hood.From(East).After(1), gunman.From(North).After(4)),
                Wave(0.9f, thug.From(South), punk.From(BackDoor).After(2), thug.From(East).After(4))),
            Fight("a big fellow", AttackTokens.Usual,
                Wave(0, thug.From(East), thug.From(West), hood.From(North)),
                Wave(0.8f, brute.From(North), thug.From(South).After(5), hood.From(East).After(10)),
                Wave(0.8f, punk.From(West), punk.From(East).After(2), thug.From(North).After(4)),
                Wave(0.9f, hood.From(South), thug.From(BackDoor).After(2))),
            Fight("street circus", AttackTokens.Usual,
                Waiting(acrobat.From(Inside), punk.From(Inside)),
                Wave(0.5f, acrobat.From(North), punk.From(West), punk.From(East).After(2)),
                Wave(0.85f, acrobat.From(BackDoor), thug.From(North), lobber.From(North).After(3)),
                Wave(0.9f, acrobat.From(East), hood.From(West).After(2), punk.From(South).After(4), thug.From(North).After(8))),
            Fight("crossfire", AttackTokens.Usual,
                Wave(0, gunman.From(North), thug.From(East), thug.From(West)),
                Wave(0.6f, gunner.From(East), hood.From(West), hood.From(South).After(2)),
                Wave(0.8f, gunman.From(West), acrobat.From(North), punk.From(BackDoor).After(2)),
                Wave(0.9f, thug.From(South), thug.From(East).After(2), hood.From(North).After(4))),
            Fight("rush hour", AttackTokens.Usual,
                Wave(0, hood.From(North), hood.From(East), hood.From(West)),
                Wave(0.6f, punk.From(South), punk.From(BackDoor), acrobat.From(North).After(2)),
                Wave(0.7f, batter.From(East), thug.From(West), hood.From(North).After(2)),
                Wave(1, acrobat.From(South), lobber.From(North).After(1), thug.From(West).After(4))),
            Fight("the doormen", AttackTokens.Usual,
                Waiting(brute.From(Inside)),
                Wave(0.5f, thug.From(North), hood.From(East), gunner.From(West)),
                Wave(0.85f, thug.From(South), acrobat.From(BackDoor).After(2), punk.From(North).After(3))),
            BossFight("the furnace", AttackTokens.Usual,
                Wave(0, thug.From(North), cat.From(East), punk.From(West)),
                Wave(0.8f, furnace.From(North), thug.From(West).After(20), hood.From(East).After(40))),
        ];
    }

    private static LevelScheme[] WriteRepeated(Func<EnemyDefinition, Foe> foe)
    {
        Foe anybody = new(null), fighter = new(null, RandomEnemyType.RandomMelee), marksman = new(null, RandomEnemyType.RandomRange);
        Foe brute = foe(Brute.First), bull = foe(Brute.Second);
        return
        [
            Fight("open house", AttackTokens.Usual,
                Waiting(fighter.From(Inside), fighter.From(Inside), fighter.From(Inside)),
                Wave(0.5f, brute.From(North), anybody.From(East), anybody.From(West).After(2)),
                Wave(0.7f, anybody.From(South), anybody.From(BackDoor), anybody.From(North).After(2)),
                Wave(0.85f, bull.From(East))),
            Fight("all sides", AttackTokens.Usual,
                Wave(0, fighter.From(North), fighter.From(East), fighter.From(South), fighter.From(West)),
                Wave(0.6f, brute.From(North), anybody.From(East).After(1), fighter.From(South).After(2), anybody.From(West).After(3)),
                Wave(0.8f, bull.From(BackDoor), fighter.From(North).After(4))),
            Fight("shooting gallery", AttackTokens.Usual,
                Wave(0, marksman.From(North), brute.From(West), fighter.From(East)),
                Wave(0.7f, marksman.From(East), fighter.From(South), brute.From(North).After(6)),
                Wave(0.85f, marksman.From(West), fighter.From(South), bull.From(BackDoor).After(6))),
            Fight("heavy weather", AttackTokens.Usual,
                Waiting(brute.From(Inside), fighter.From(Inside)),
                Wave(0.7f, anybody.From(East), anybody.From(West), brute.From(North).After(6)),
                Wave(0.85f, bull.From(North), fighter.From(South), fighter.From(BackDoor).After(2))),
        ];
    }
}
