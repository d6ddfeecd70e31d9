using Arena.Engine.Interface.Films;

namespace Arena.Game.UI.Views.Widgets;

public static class FilmPreview
{
    /// <summary>Plays a film as soon as it has something to show. Until then a still picture lies over it.</summary>
    public static IEnumerator AutoPlay(this VideoPlayer player, Image still)
    {
        if (player.Clip is null) yield break;
        var isReady = false;
        var sentFrameReady = player.SendsFrameReadyEvents;
        player.FrameReady += OnFrameReady;
        player.SendsFrameReadyEvents = true;
        player.Prepare();
        player.StepForward();
        while (!isReady) yield return null;
        still.Object.SetActive(false);
        player.Play();

        void OnFrameReady()
        {
            isReady = true;
            player.FrameReady -= OnFrameReady;
            player.SendsFrameReadyEvents = sentFrameReady;
        }
    }
}
