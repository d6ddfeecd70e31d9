namespace Arena.Content.Texts;

/// <summary>What effects write into a fight. Each word is its own key.</summary>
public static class ShoutTexts
{
    public static readonly PhraseTable Table = Create(
        ("POW!", "БАЦ!"), ("BAM!", "БАМ!"), ("WHACK!", "ХРЯСЬ!"), ("BOOM!", "БУМ!"), ("WHOOM!", "БУХ!"),
        ("POP!", "ХЛОП!"), ("TADA!", "ТАДАМ!"), ("HA!", "ХА!"), ("HEE!", "ХИ!"), ("HO!", "ХО!"),
        ("MEOWCH!", "МЯУ!"), ("BRAVO!", "БРАВО!"), ("KRAKOOM!", "ТАРАРАХ!"), ("FWOOM!", "БАБАХ!"),
        ("CHICKEN!", "ТРУС!"), ("ENOUGH!", "ХВАТИТ!"), ("DODGED!", "УВОРОТ!"));

    private static PhraseTable Create(params (string English, string Russian)[] words)
    {
        var table = new PhraseTable();
        foreach (var (english, russian) in words) table.Add(english, english, russian);
        return table;
    }
}
