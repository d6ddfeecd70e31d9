using Arena.Common.Metagame.Core;
using Arena.Game.Foundation.Localization;

namespace Arena.Content.Texts;

/// <summary>What units are called when somebody announces them.</summary>
public static class UnitNames
{
    private static readonly Dictionary<string, (string English, string Russian)> Names = new()
    {
        ["Thug"] = ("Thug", "Громила"),
        ["Thug 2"] = ("Batter", "Отбивающий"),
        ["Hood"] = ("Hood", "Капюшон"),
        ["Hood 2"] = ("Alley Cat", "Дворовый кот"),
        ["Punk"] = ("Punk", "Панк"),
        ["Punk 2"] = ("Encore Punk", "Панк на бис"),
        ["Gunman"] = ("Gunman", "Стрелок"),
        ["Gunman 2"] = ("Quick Draw", "Быстрая рука"),
        ["Gunner"] = ("Gunner", "Автоматчик"),
        ["Gunner 2"] = ("Overtime Gunner", "Сверхурочный"),
        ["Lobber"] = ("Lobber", "Метатель"),
        ["Lobber 2"] = ("Bombardier", "Бомбардир"),
        ["Acrobat"] = ("Acrobat", "Акробат"),
        ["Acrobat 2"] = ("Show-off", "Выскочка"),
        ["Brute"] = ("Brute", "Бугай"),
        ["Brute 2"] = ("Prize Bull", "Призовой бык"),
        ["Furnace"] = ("The Furnace", "Топка"),
    };

    public static LocalizedFrase Of(string unit)
    {
        // A hero is called the same wherever he goes.
        var hero = PhraseList.NameOf(new CharacterId(unit));
        if (ProgressInEnglish.Phrases.TryGetValue(hero, out var name)) return Phrase(hero, name, ProgressInRussian.Phrases[hero]);
        return Phrase($"Unit.{unit}", Names[unit].English, Names[unit].Russian);
    }

    private static LocalizedFrase Phrase(string key, string english, string russian) =>
        new() { FraseKey = key, DefaultStr = english, Lines = [new(russian, LanguageCode.Russian)] };
}
