namespace Arena.Engine.Tests.Stories;

/// <summary>A fade.</summary>
public class FadeTests
{
    [Fact]
    public void The_curtain_closes_in_half_a_second_even_while_the_game_is_paused()
    {
        var test = new TestWorld();
        var curtain = new Curtain();
        test.Object("curtain", curtain);
        test.World.Clock.IsPaused = true;
        var hasClosed = false;

        curtain.Close(() => hasClosed = true);
        test.Step(15);
        Assert.Equal(0.5f, curtain.Color.A, 3);
        test.Step(15);
        Assert.Equal(Color.Black, curtain.Color);
        Assert.True(hasClosed);
    }

    private sealed class Curtain : Component
    {
        public Color Color { get; private set; } = Color.Black.WithAlpha(0);

        public void Close(Action closed) =>
            World.Tweens.Value(this, 0, 1, 0.5f, alpha => Color = Color.WithAlpha(alpha)).Ease(Ease.Linear).Unscaled().OnComplete(closed);
    }
}
