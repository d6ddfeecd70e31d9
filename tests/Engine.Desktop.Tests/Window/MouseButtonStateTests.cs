using Arena.Engine.Desktop.Window.Mouse;

namespace Arena.Engine.Desktop.Tests.Window;

public class MouseButtonStateTests
{
    [Theory]
    [InlineData("a tap between two frames", "_____", "10000", "_#___")]
    [InlineData("two of them", "______", "200000", "_#_#__")]
    [InlineData("an ordinary click", "##___", "10000", "##___")]
    [InlineData("counted a frame before it is polled", "_##___", "100000", "_##___")]
    [InlineData("polled a frame before it is counted", "##____", "010000", "##____")]
    [InlineData("a tap just before a click", "__##___", "1010000", "_###_#_")]
    [InlineData("a system that can't count", "#_#_#", "00000", "#_#_#")]
    [InlineData("a tap after a click that was not counted", "#_____", "000100", "#___#_")]
    public void Every_press_is_seen_once_and_released_in_a_later_frame(string _, string polled, string counted, string seen)
    {
        var button = new MouseButtonState();
        var frames = polled.Zip(counted, (state, presses) =>
        {
            button.Step(state == '#', presses - '0');
            return button.IsDown ? '#' : '_';
        });
        Assert.Equal(seen, string.Concat(frames));
    }
}
