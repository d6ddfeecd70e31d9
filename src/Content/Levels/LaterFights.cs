using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using static Arena.Content.Levels.Fights;
using static Arena.Content.Levels.SpawnPlaces;

namespace Arena.Content.Levels;

/// <summary>
/// The fights after the story that have a character of their own. Each asks for another answer, and its first wave shows which.
/// </summary>
internal static class LaterFights
{
    public static LevelScheme[] Write(Func<EnemyDefinition, Foe> foe)
    {
        Foe anybody = new(null), fighter = new(null, RandomEnemyType.RandomMelee), marksman = new(null, RandomEnemyType.RandomRange);
        Foe thug = foe(Thug.First), hood = foe(Hood.First), punk = foe(Punk.First), acrobat = foe(Acrobat.First);
        Foe gunman = foe(Gunman.First), gunner = foe(Gunner.First), lobber = foe(Lobber.First);
        Foe batter = foe(Thug.Second), cat = foe(Hood.Second), showOff = foe(Acrobat.Second), bombardier = foe(Lobber.Second);
        Foe brute = foe(Brute.First), bull = foe(Brute.Second);
        return
        [
            // Short ones, to breathe after the boss.
            Fight("curtain raiser", AttackTokens.Usual,
                Waiting(fighter.From(Inside), fighter.From(Inside), fighter.From(Inside)),
                Wave(0.6f, brute.From(North), anybody.From(East), fighter.From(West).After(2))),
            Fight("matinee", AttackTokens.Usual,
                Waiting(brute.From(Inside), fighter.From(Inside)),
                Wave(0.6f, bull.From(North), anybody.From(East), brute.From(West).After(5), fighter.From(South).After(12))),

            // The longest, before the boss.
            Fight("night shift", AttackTokens.Usual,
                Wave(0, fighter.From(North), fighter.From(East), fighter.From(West)),
                Wave(0.7f, brute.From(South), marksman.From(North), fighter.From(East).After(2)),
                Wave(0.8f, fighter.From(BackDoor), fighter.From(West), anybody.From(South).After(2)),
                Wave(0.85f, fighter.From(North), marksman.From(East)),
                Wave(0.9f, bull.From(South), fighter.From(North).After(8))),

            // Nobody but bulls at first: every one has to be led past.
            Fight("bull run", AttackTokens.Usual,
                Waiting(bull.From(Inside)),
                Wave(0.5f, bull.From(North), fighter.From(South).After(6)),
                Wave(0.8f, bull.From(BackDoor), brute.From(West).After(5))),

            // Many and weak, from everywhere at once: for whatever hits several.
            Fight("flash mob", AttackTokens.Mob,
                Wave(0, thug.From(North), hood.From(East), thug.From(South), hood.From(West), punk.From(BackDoor)),
                Wave(0.6f, thug.From(South), punk.From(North), thug.From(East), punk.From(West), hood.From(BackDoor)),
                Wave(0.75f, batter.From(North), bull.From(West).After(2), brute.From(East).After(5))),

            // They don't stay within reach of a combo.
            Fight("late show", AttackTokens.Usual,
                Waiting(acrobat.From(Inside), acrobat.From(Inside), acrobat.From(Inside)),
                Wave(0.6f, acrobat.From(BackDoor), cat.From(East), brute.From(West), acrobat.From(North).After(3)),
                Wave(0.8f, acrobat.From(South), acrobat.From(North), bull.From(West).After(2))),

            // Nobody can stand where he fights.
            Fight("acid rain", AttackTokens.Barrage,
                Wave(0, lobber.From(North), lobber.From(South), brute.From(East)),
                Wave(0.6f, lobber.From(West), lobber.From(East), bull.From(South), thug.From(North).After(2)),
                Wave(0.85f, lobber.From(BackDoor), lobber.From(North), bull.From(East).After(4))),

            // Who goes for the rifles has to get past the giants.
            Fight("bodyguards", AttackTokens.Usual,
                Waiting(brute.From(Inside), gunner.From(Inside)),
                Wave(0.7f, brute.From(North), gunner.From(East), gunman.From(West)),
                Wave(0.8f, bull.From(South), gunner.From(North), cat.From(BackDoor).After(2))),

            // There is a bat for everybody: take one.
            Fight("batting practice", AttackTokens.Usual,
                Waiting(batter.From(Inside), batter.From(Inside), batter.From(Inside)),
                Wave(0.6f, batter.From(North), batter.From(East), punk.From(West), brute.From(South).After(3)),
                Wave(0.8f, batter.From(BackDoor), batter.From(South), bull.From(North).After(2))),

            // Duels with champions. The next is on his way in when the last falls.
            Fight("one by one", AttackTokens.Usual,
                Waiting(showOff.From(Inside)),
                Wave(0.8f, bull.From(North)),
                Wave(0.9f, foe(Punk.Second).From(South), foe(Gunman.Second).From(East).After(30)),
                Wave(0.93f, brute.From(West), bull.From(BackDoor).After(8)),
                Wave(0.95f, bull.From(East), showOff.From(North))),

            // Nowhere is safe for long.
            Fight("fireworks", AttackTokens.Usual,
                Wave(0, bombardier.From(North), bombardier.From(East), thug.From(West), thug.From(South)),
                Wave(0.75f, bombardier.From(South), bombardier.From(West), brute.From(North).After(3)),
                Wave(0.85f, bombardier.From(BackDoor), gunner.From(East), brute.From(North).After(12))),

            // One of each kind.
            Fight("family reunion", AttackTokens.Usual,
                Waiting(thug.From(Inside), hood.From(Inside), punk.From(Inside), acrobat.From(Inside)),
                Wave(0.7f, gunman.From(North), gunner.From(East), lobber.From(West), brute.From(South).After(6)),
                Wave(0.85f, batter.From(North), cat.From(East), showOff.From(West), bull.From(South).After(10))),

            // Giants only. They take turns, so it is possible to take them apart.
            Fight("title fight", AttackTokens.Usual,
                Waiting(brute.From(Inside), brute.From(Inside)),
                Wave(0.6f, bull.From(North), brute.From(East).After(8)),
                Wave(0.85f, bull.From(West), punk.From(South).After(4))),

            .. WriteBosses(foe),
        ];
    }

    /// <summary>The others come while the boss still stands, so that the fight ends with him.</summary>
    private static LevelScheme[] WriteBosses(Func<EnemyDefinition, Foe> foe)
    {
        Foe furnace = foe(Furnace.Boss), conductor = foe(Conductor.Boss);
        Foe fighter = new(null, RandomEnemyType.RandomMelee), marksman = new(null, RandomEnemyType.RandomRange);
        Foe acrobat = foe(Acrobat.First), showOff = foe(Acrobat.Second), brute = foe(Brute.First), bull = foe(Brute.Second);
        return
        [
            BossFight("opening night", AttackTokens.Usual,
                Waiting(conductor.From(Inside), fighter.From(Inside)),
                Wave(0.4f, fighter.From(North), brute.From(West).After(8)),
                Wave(0.5f, fighter.From(South), marksman.From(North).After(4))),

            // While he holds the hero up, others aim.
            BossFight("pressure", AttackTokens.Usual,
                Waiting(fighter.From(Inside), foe(Gunman.First).From(Inside), fighter.From(Inside)),
                Wave(0.8f, furnace.From(North), foe(Gunner.First).From(East).After(3), foe(Lobber.First).From(West).After(8),
                    marksman.From(South).After(16))),

            // Nobody here stands still.
            BossFight("gala", AttackTokens.Usual,
                Waiting(conductor.From(Inside), acrobat.From(Inside)),
                Wave(0.4f, acrobat.From(North), brute.From(West).After(8)),
                Wave(0.6f, showOff.From(South), bull.From(North).After(6))),
            BossFight("stampede", AttackTokens.Usual,
                Waiting(bull.From(Inside), fighter.From(Inside)),
                Wave(0.6f, bull.From(South)),
                Wave(0.95f, furnace.From(North), fighter.From(East).After(12))),

            // First the one, then the other.
            BossFight("duet", AttackTokens.Usual,
                Waiting(conductor.From(Inside)),
                Wave(0.4f, fighter.From(South)),
                Wave(0.97f, furnace.From(North), showOff.From(West).After(6), fighter.From(East).After(14))),
        ];
    }
}
