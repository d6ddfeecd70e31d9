/*
 * Checks the mixer by playing clips and examining the samples that come out. Hear pulls a stretch
 * of sound and thereby moves time forward, so the order and length of the calls decide which part
 * of a clip is examined. Sounds of a steady level make the arithmetic plain: levels add up, gains
 * multiply, and a click shows as a large difference between two neighbouring samples.
 */
using Arena.Engine.Audio;

namespace Arena.Engine.Tests.Audio;

public class MixerTests
{
    private readonly Mixer _mixer = new();

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 0, .5)]
    [InlineData(.5f, 0, 2)]
    [InlineData(1, .5, 1)]
    public void Clip_lasts_as_long_as_its_pitch_says(float pitch, double delay, double expected)
    {
        _mixer.Play(TestSounds.Steady(1), new(1, 1, pitch), delay: delay);
        var heard = _mixer.Hear(3);
        // The first audible sample marks the delay, and the number of audible ones the length:
        // pitch 2 halves a second, pitch .5 doubles it.
        Assert.Equal(delay, Array.FindIndex(heard, sample => sample > .1f) / (double)Samples.Rate, .01);
        Assert.Equal(expected, heard.Count(sample => sample > .1f) / (double)Samples.Rate, .01);
        Assert.Equal(0, _mixer.PlayingCount);
    }

    [Fact]
    public void Same_clip_overlaps_itself()
    {
        var clip = TestSounds.Steady(1, .2f);
        _mixer.Play(clip, SpatialGain.Plain);
        _mixer.Hear(.1);
        _mixer.Play(clip, SpatialGain.Plain);
        Assert.Equal(.4f, _mixer.Hear(.1).Max(), .01f);
    }

    [Fact]
    public void Groups_turn_down_what_is_below_them()
    {
        MixerGroup all = new("all") { Volume = .5f };
        MixerGroup blows = new("blows", all) { Volume = .5f };
        _mixer.Play(TestSounds.Steady(1, .8f), SpatialGain.Plain, blows);
        // Both groups count: .8 * .5 * .5 = .2.
        Assert.Equal(.2f, _mixer.Hear(.1).Max(), .01f);
    }

    [Fact]
    public void Early_request_skips_a_blow_but_starts_a_loop_when_it_is_made()
    {
        SoundClip blow = new("blow", () => [1]);
        SoundClip hum = new("hum", () => [16384], isLoop: true);
        // A blow that comes late would be out of place, so it is dropped if its samples are not
        // made yet. A loop counts as playing and waits in silence.
        Assert.False(_mixer.Play(blow, SpatialGain.Plain).IsPlaying);
        var humming = _mixer.Play(hum, SpatialGain.Plain);
        Assert.Equal(0, _mixer.Hear(.1).Max());
        hum.Make();
        // 16384 is half of the 16-bit range, hence .5.
        Assert.Equal(.5f, _mixer.Hear(.1).Max(), .01f);
        Assert.True(humming.IsPlaying);
    }

    [Fact]
    public void Stopped_and_changed_sounds_never_click()
    {
        var playing = _mixer.Play(TestSounds.Steady(1, isLoop: true), SpatialGain.Plain);
        _mixer.Hear(.1);
        playing.Change(new(.2f, .2f, 1));
        var heard = _mixer.Hear(.1);
        playing.Stop();
        // Joins both stretches, so that the seam where Stop was called is examined as well.
        heard = [.. heard, .. _mixer.Hear(.5)];
        Assert.Equal(0, heard[^1]);
        Assert.True(heard.Zip(heard.Skip(1), (a, b) => Math.Abs(a - b)).Max() < .01f);
        Assert.Equal(0, _mixer.PlayingCount);
    }

    [Fact]
    public void A_pause_does_not_click_and_what_was_playing_goes_on()
    {
        _mixer.Play(TestSounds.Steady(1), SpatialGain.Plain);
        var heard = _mixer.Hear(.5).ToList();
        _mixer.IsPaused = true;
        heard.AddRange(_mixer.Hear(.1));
        // The stretch before this one holds the fade, so from here on there must be complete
        // silence.
        Assert.Equal(0, _mixer.Hear(5).Max());
        _mixer.IsPaused = false;
        heard.AddRange(_mixer.Hear(.2));
        // Leaves out the first two blocks, which hold the start of the sound and not the pause.
        Assert.True(heard.Skip(Samples.Block * 2).Zip(heard.Skip(Samples.Block * 2 + 1), (a, b) => Math.Abs(a - b)).Max() < .01f);
        heard.AddRange(_mixer.Hear(1));
        // The clip is still heard for one second in all, so the five silent seconds used up none
        // of it.
        Assert.Equal(1, heard.Count(sample => sample > 0) / (double)Samples.Rate, .01);
    }

    [Fact]
    public void Of_many_starts_at_once_three_are_heard()
    {
        // Two clips share one sound name, because the limit counts by sound and not by clip.
        SoundClip[] variants = [.. Enumerable.Range(1, 2).Select(_ => TestSounds.Steady(1, .1f, sound: "blow"))];
        for (var i = 0; i < 10; i++) _mixer.Play(variants[i % 2], SpatialGain.Plain);
        Assert.Equal(3, _mixer.PlayingCount);
        _mixer.Play(TestSounds.Steady(1), SpatialGain.Plain);
        _mixer.Hear(.1);
        // A little later the same sound may start again, though the first three still play: three
        // blows, the other sound and this one make five.
        Assert.True(_mixer.Play(variants[0], SpatialGain.Plain).IsPlaying);
        Assert.Equal(5, _mixer.PlayingCount);
    }

    [Fact]
    public void A_group_gives_way_to_another_and_comes_back()
    {
        MixerGroup music = new("music"), fanfares = new("fanfares") { Ducks = music };
        _mixer.Play(TestSounds.Steady(1, .4f, isLoop: true), SpatialGain.Plain, music);
        _mixer.Play(TestSounds.Steady(1), new(0, 0, 1), fanfares); // the player has switched sounds off, but not the music
        Assert.Equal(.4f, _mixer.Hear(.5)[^1], .01f);
        // This fanfare has silent samples but full gain, so it does push the music down, and only
        // the music is measured.
        _mixer.Play(TestSounds.Steady(1, 0), SpatialGain.Plain, fanfares);
        // Gives the music time to sink. The next stretch ends at 0.95 s, just before the fanfare
        // does.
        _mixer.Hear(.25);
        Assert.Equal(.1f, _mixer.Hear(.7).Max(), .01f);
        var after = _mixer.Hear(2);
        Assert.Equal(.4f, after[^1], .01f);
        // The music must return slowly, with no step between two samples.
        Assert.True(after.Zip(after.Skip(1), (a, b) => Math.Abs(a - b)).Max() < .001f);
    }

    [Fact]
    public void A_sound_that_varies_is_never_the_same_twice()
    {
        SoundClip blow = new("blow", () => [.. Enumerable.Range(0, 4410).Select(i => (short)(i % 100 * 200))]) { Variation = 3 };
        blow.Make();
        var loudness = Enumerable.Range(0, 10).Select(_ =>
        {
            _mixer.Play(blow, SpatialGain.Plain);
            // The sum of squares is the energy of one blow, which differs whenever its loudness
            // does.
            return _mixer.Hear(.2).Sum(sample => sample * sample);
        }).ToList();
        Assert.Equal(10, loudness.Distinct().Count());
        // Three decibels up and three down are six between the extremes, a factor of 10^0.6 or
        // 3.98 in energy; 4.1 leaves a little room.
        Assert.True(loudness.Max() < 4.1f * loudness.Min(), "more than 3 dB either way");
    }

    [Fact]
    public void Sum_of_many_loud_sounds_stays_below_full_scale()
    {
        // A fixed seed gives the same noise on every run.
        var noise = new Random(1);
        SoundClip clip = new("noise", () => [.. Enumerable.Range(0, 4410).Select(_ => (short)noise.Next(-32000, 32000))], isLoop: true);
        clip.Make();
        var quiet = _mixer.Play(TestSounds.Steady(1, .5f, isLoop: true), SpatialGain.Plain);
        // A single moderate sound must pass unchanged, so the limit may act on loud sums only.
        Assert.Equal(.5f, _mixer.Hear(.1).Max(), .001f);

        List<float> heard = [];
        for (var i = 0; i < 30; i++)
        {
            // Each loop has a pitch of its own, so that they drift against each other and peaks
            // meet at ever new places.
            _mixer.Play(clip, new(1, 1, .9f + i * .01f));
            heard.AddRange(_mixer.Hear(.013));
        }

        // The lower bound shows that the mix is pressed against the ceiling and not merely turned
        // down.
        Assert.InRange(heard.Max(Math.Abs), .8f, .87f);
    }

    [Fact]
    public void Steady_mixing_makes_no_garbage()
    {
        var clip = TestSounds.Steady(.5, isLoop: true);
        for (var i = 0; i < 20; i++) _mixer.Play(clip, new(.01f, .01f, 1.1f));
        var pairs = new float[882];
        // One read before measuring, so that what is allocated only the first time does not count.
        _mixer.Read(pairs);
        // The counter belongs to the current thread, so the reads have to happen on this one.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) _mixer.Read(pairs);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public async Task Game_may_start_and_stop_while_a_device_pulls()
    {
        var clip = TestSounds.Steady(.01);
        var hum = TestSounds.Steady(.01, isLoop: true);
        using CancellationTokenSource end = new();
        // Reads without pause on another thread while this one starts and stops sounds. An
        // exception in there surfaces when the task is awaited.
        var device = Task.Run(() =>
        {
            var pairs = new float[500];
            while (!end.IsCancellationRequested) _mixer.Read(pairs);
        });
        for (var i = 0; i < 50_000; i++)
        {
            _mixer.Play(clip, SpatialGain.Plain);
            _mixer.Play(hum, SpatialGain.Plain).Stop();
        }

        await end.CancelAsync();
        await device;
        // Lets the last short clips end and the stopped loops fade before they are counted.
        _mixer.Hear(1);
        Assert.Equal(0, _mixer.PlayingCount);
    }
}
