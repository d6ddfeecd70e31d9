using Newtonsoft.Json.Linq;

namespace Arena.Content.Tests.Progress;

public class ImpossibleSaveTests
{
    private const int Same = SampleSave.Level;

    /// <summary>Each case is a list of paths with their new JSON; without any the member is removed.</summary>
    [Theory]
    [InlineData(1, "CampaignProgress.CurrentLevel=", "CharacterSet.SelectedCharacter=", "CharacterSet.PreviousSelectedCharacter=")]
    [InlineData(1, "CampaignProgress.CurrentLevel=-4", "CharacterSet.Characters[2].Level=-1", "Inventory.Cash.Amount=-5")]
    [InlineData(Same, "DailyRewards.Timer.Duration='-01:00:00'", "OfferSet.Offers[0].Timer.Duration='-01:00:00'", "Inventory=")]
    [InlineData(Same, "CharacterSet.Characters[1]=null", "CharacterSet.Characters[0].Skills[3]=null", "OfferSet.Offers[0].Id=''")]
    [InlineData(Same, "CharacterUnlock.UnlockSequence.Sequence[2]=null", "CharacterUnlock.UnlockSequence.Sequence[3].CharacterId='X'")]
    [InlineData(Same, "CharacterSet.SelectedCharacter='Comet'", "CharacterSet.Characters[0].Skills[0].Id='Forgotten'")]
    [InlineData(Same, "CharacterSet.Characters=[{Id:'Nobody',Level:3}]", "CharacterSet.SelectedCharacter='Nobody'")]
    [InlineData(1, "CharacterSet=")]
    public void A_save_with_impossible_values_plays_on_to_a_won_level(int level, params string[] changes)
    {
        var preferences = new MemoryStore();
        SampleSave.WriteTo(preferences);
        SampleSave.Edit(preferences, state =>
        {
            foreach (var change in changes.Select(change => change.Split('=')))
            {
                var token = state.SelectToken(change[0])!;
                if (change[1].Length == 0) token.Parent!.Remove();
                else token.Replace(JToken.Parse(change[1]));
            }
        });

        Assert.Equal(new(level, IsStalled: false, Error: null), SampleSave.Play(preferences));
    }

    [Fact]
    public void Damaged_dates_beside_the_save_count_as_missing()
    {
        var preferences = new MemoryStore();
        SampleSave.WriteTo(preferences);
        foreach (var key in new[] { "AppFirstLaunch", "StarterPackOffer", "RateUsShowDate" }) preferences.SetText(key, "2026-1x-26");

        Assert.Equal(new(Same, IsStalled: false, Error: null), SampleSave.Play(preferences));
    }
}
