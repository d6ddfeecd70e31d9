namespace Arena.Content.Texts;

/// <summary>What enemies are called when somebody announces them. Heroes have their names elsewhere.</summary>
public static class UnitsInEnglish
{
    public static readonly PhraseList Phrases = new()
    {
        { "Unit.Thug", "Thug" },
        { "Unit.Thug 2", "Batter" },
        { "Unit.Hood", "Hood" },
        { "Unit.Hood 2", "Alley Cat" },
        { "Unit.Punk", "Punk" },
        { "Unit.Punk 2", "Encore Punk" },
        { "Unit.Gunman", "Gunman" },
        { "Unit.Gunman 2", "Quick Draw" },
        { "Unit.Gunner", "Gunner" },
        { "Unit.Gunner 2", "Overtime Gunner" },
        { "Unit.Lobber", "Lobber" },
        { "Unit.Lobber 2", "Bombardier" },
        { "Unit.Acrobat", "Acrobat" },
        { "Unit.Acrobat 2", "Show-off" },
        { "Unit.Brute", "Brute" },
        { "Unit.Brute 2", "Prize Bull" },
        { "Unit.Furnace", "The Furnace" },
    };
}
