/*
 * Draws a disc and a name for each skill, one row for each hero in HeroList, with the row's tone
 * taken from Tones.
 */
using Arena.Content.Interface;
using Arena.Content.Interface.Kit;
using Arena.Content.Texts;
using Arena.Engine.Interface;
using Arena.Engine.Maths;

namespace Arena.Gallery;

/// <summary>The signs of all skills with their names, a row for each hero.</summary>
internal static class InterfaceSkills
{
    private const float Step = 144;

    /// <summary>
    /// Indexed by row, so it needs at least as many tones as there are heroes.
    /// </summary>
    private static readonly Tone[] Tones = [Tone.Blue, Tone.Purple, Tone.Green, Tone.Red, Tone.CallToAction];

    public static readonly Template Template = new("Skills", sheet =>
    {
        sheet.Put(Place.Fill()).Showing(PageSprites.Violet);
        for (var row = 0; row < HeroList.All.Count; row++)
        {
            var column = 0;
            foreach (var skill in HeroList.All[row].Skills)
            {
                // The third skill of the second hero stands at x = 36 + 2 * 144 = 324, y = 240.
                var (x, y) = (36 + column++ * Step, 30 + row * 210f);
                sheet.Put(skill.Id!, Place.UpperLeft(x, y, 120, 120)).AsDisc(Tones[row], PictureBook.Find(skill.IconName));
                // The text starts empty; Saying supplies the phrase.
                sheet.AddText("name", Place.UpperLeft(x - 9, y + 132, 138, 30), "", 20, Color.White).Saying(PhraseList.NameOf(skill.Id));
            }
        }
    });
}
