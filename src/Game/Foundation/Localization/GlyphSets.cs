/*
 * Builds each character set from one shared run of digits and ASCII punctuation plus an alphabet;
 * the space is in neither set.
 */
namespace Arena.Game.Foundation.Localization;

/// <summary>What a font must be able to draw.</summary>
public static class GlyphSets
{
    public const string Latin = NumbersAndSymbols + "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";

    public const string Cyrillic = NumbersAndSymbols + "АаБбВвГгДдЕеЁёЖжЗзИиЙйКкЛлМмНнОоПпРрСсТтУуФфХхЦцЧчШшЩщЪъЫыЬьЭэЮюЯя";

    private const string NumbersAndSymbols = "0123456789!\"#$%&'()*+,-./:;<=>?@[\\]^_`{|}~";
}
