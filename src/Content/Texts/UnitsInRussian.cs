namespace Arena.Content.Texts;

public static class UnitsInRussian
{
    public static readonly PhraseList Phrases = new()
    {
        { "Unit.Thug", "Громила" },
        { "Unit.Thug 2", "Бита" },
        { "Unit.Hood", "Капюшон" },
        { "Unit.Hood 2", "Дворовый кот" },
        { "Unit.Punk", "Панк" },
        { "Unit.Punk 2", "Панк на бис" },
        { "Unit.Gunman", "Стрелок" },
        { "Unit.Gunman 2", "Быстрая рука" },
        { "Unit.Gunner", "Автоматчик" },
        { "Unit.Gunner 2", "Сверхурочный" },
        { "Unit.Lobber", "Метатель" },
        { "Unit.Lobber 2", "Бомбардир" },
        { "Unit.Acrobat", "Акробат" },
        { "Unit.Acrobat 2", "Выскочка" },
        { "Unit.Brute", "Бугай" },
        { "Unit.Brute 2", "Призовой бык" },
        { "Unit.Furnace", "Топка" },
    };
}
