/*
 * Acts out one advertisement format with the card overlay, keeping a state for each ad unit. Load
 * takes a unit from Empty through Loading to Ready, Show takes it on to Showing, and a failure or
 * the end of the card returns it to Empty. Both calls only change the state and answer by events
 * from the next frame on. The faults decide which failures occur.
 */
using Arena.Game.Services.Ads;

namespace Arena.Game.Services.Local;

internal sealed class LocalAdFormat(bool isRewarded, Overlays overlays, LocalFaults faults, World world) : IAdFormat
{
    private static readonly AdWaterfall Filled = new(LatencyMillis: 0, LoadedIndex: 0);
    private static readonly AdWaterfall Unfilled = new(LatencyMillis: 0, LoadedIndex: -1);

    private readonly Dictionary<string, UnitState> _units = [];

    public event Action<AdInfo>? Loaded;
    public event Action<AdError>? LoadFailed;
    public event Action<AdError>? DisplayFailed;
    public event Action<AdInfo>? Displayed;
    public event Action<AdInfo>? Clicked;
    public event Action<AdInfo>? Hidden;
    public event Action<AdInfo>? RevenuePaid;
    public event Action<AdInfo>? ReceivedReward;

    private enum UnitState
    {
        /// <summary>
        /// Has to stay the first member: GetValueOrDefault returns it for a unit that has no entry
        /// yet.
        /// </summary>
        Empty,
        Loading,
        Ready,
        Showing,
    }

    public bool IsReady(string adUnitId) => _units.GetValueOrDefault(adUnitId) == UnitState.Ready;

    public void Load(string adUnitId)
    {
        // A unit that is loading, ready or showing ignores the call, so it has at most one load
        // under way and no event answers the extra one.
        if (_units.GetValueOrDefault(adUnitId) != UnitState.Empty) return;
        _units[adUnitId] = UnitState.Loading;
        world.InNextFrame(() =>
        {
            // The faults count as they are when the answer is due, not when Load was called. The
            // state is set ahead of the event, so a handler can show the unit or load it again at
            // once.
            var isFilled = faults is { IsReachable: true, FailsToLoadAds: false };
            _units[adUnitId] = isFilled ? UnitState.Ready : UnitState.Empty;
            if (isFilled) Loaded?.Invoke(InfoOf(adUnitId));
            else LoadFailed?.Invoke(new(adUnitId, faults.IsReachable ? AdErrorCode.NoFill : AdErrorCode.NoNetwork, Unfilled));
        });
    }

    public void Show(string adUnitId)
    {
        if (!IsReady(adUnitId)) throw new InvalidOperationException($"The ad unit '{adUnitId}' is not loaded.");
        _units[adUnitId] = UnitState.Showing;
        world.InNextFrame(() => Display(InfoOf(adUnitId)));
    }

    private static AdInfo InfoOf(string adUnitId) => new(adUnitId, NetworkName: "local", Placement: "card", Revenue: 0, Filled);

    private void Display(AdInfo ad)
    {
        // The card may still belong to another unit. Showing it again would stop that countdown,
        // and the other unit would never leave Showing.
        if (faults.FailsToDisplayAds || overlays.AdCard.Card.IsActive)
        {
            _units[ad.AdUnitId] = UnitState.Empty;
            DisplayFailed?.Invoke(new(ad.AdUnitId, AdErrorCode.DisplayFailed, Filled));
            return;
        }

        overlays.AdCard.Show(isRewarded, () => Clicked?.Invoke(ad), isWatched =>
        {
            // Emptied first, so that a handler of the events below can already load the next
            // advertisement. The reward comes before Hidden; the fault repeats it afterwards, to
            // test that a game pays it once.
            _units[ad.AdUnitId] = UnitState.Empty;
            if (isRewarded && isWatched) ReceivedReward?.Invoke(ad);
            Hidden?.Invoke(ad);
            if (isRewarded && isWatched && faults.ReportsRewardsTwice) ReceivedReward?.Invoke(ad);
        });
        Displayed?.Invoke(ad);
        RevenuePaid?.Invoke(ad);
    }
}
