using Arena.Engine.Interface;
using Arena.Engine.Interface.Controls;
using Arena.Engine.Interface.Pointer;

namespace Arena.Engine.Tests.Interface;

public class PointerTests
{
    private readonly InterfaceFixture _stage = new();
    private readonly SceneObject _element;
    private readonly PointerDiary _diary;

    public PointerTests()
    {
        _element = _stage.Put("element", 100, 100, 100, 100);
        _diary = _element.Add<PointerDiary>();
        _stage.Test.Step();
    }

    [Fact]
    public void The_pressed_element_hears_of_the_pointer_until_it_is_let_go()
    {
        _stage.MoveTo(150, 150);
        _stage.Press();
        _stage.MoveTo(151, 153);
        _stage.MoveTo(400, 153);
        _stage.LetGo();
        Assert.Equal(["enter", "down", "drag 1 3", "exit", "drag 249 0", "up"], _diary.Take());

        _stage.Click(150, 150);
        Assert.Equal(["enter", "down", "up", "click"], _diary.Take());
    }

    [Fact]
    public void What_lies_on_top_takes_the_pointer()
    {
        _stage.Put("picture", 100, 100, 100, 100).Add<Image>();
        _stage.Click(150, 150);
        Assert.Contains("click", _diary.Take());

        var blocker = _stage.Put("blocker", 0, 0, 1920, 1080);
        blocker.Add<PointerBlocker>();
        _stage.Test.Step();
        _stage.Click(150, 150);
        Assert.Equal(["exit"], _diary.Take());

        var group = blocker.Add<CanvasGroup>();
        group.BlocksPointer = false;
        _stage.Test.Step();
        _stage.Click(150, 150);
        Assert.Contains("click", _diary.Take());
    }

    [Fact]
    public void A_locked_group_covers_without_answering()
    {
        var group = _stage.Canvas.Object.Put("group", Place.Fill());
        group.Add<CanvasGroup>().IsInteractable = false;
        var clicks = 0;
        _stage.Put("button", 100, 100, 100, 100, group).Add<Button>().Clicked += () => clicks++;
        _stage.Test.Step();
        _stage.Click(150, 150);
        Assert.Equal(0, clicks);
        Assert.Empty(_diary.Take());
    }

    [Fact]
    public void Switching_all_input_off_lets_go_of_what_is_held()
    {
        _stage.MoveTo(150, 150);
        _stage.Press();
        _stage.World.Interface.Pointer.IsEnabled = false;
        _stage.Test.Step();
        Assert.Equal(["enter", "down", "exit", "up"], _diary.Take());

        _stage.World.Interface.Pointer.IsEnabled = true;
        _stage.LetGo();
        _stage.Input.IsCursorLocked = true;
        _stage.Click(150, 150);
        Assert.DoesNotContain("down", _diary.Take());
    }

    [Fact]
    public void A_hidden_stick_can_be_let_go_by_code()
    {
        var stick = _stage.Put("stick", 500, 500, 200, 200).Add<Stick>();
        _stage.Test.Step();
        _stage.MoveTo(600, 600);
        _stage.Press();
        _stage.MoveTo(600, 900);
        Assert.Equal(new(0, 1), stick.Direction);
        _stage.World.Interface.Pointer.SendUp(stick.Object);
        Assert.Equal(default, stick.Direction);
        _stage.MoveTo(650, 600);
        Assert.Equal(default, stick.Direction);
    }

    [Fact]
    public void A_slider_shows_its_value_in_whatever_range_it_gets()
    {
        var bar = _stage.Put("bar", 0, 0, 100, 10).Add<Image>();
        var slider = _stage.Put("slider", 500, 500, 200, 50).Add<Slider>(made => made.Bar = bar);
        var heard = new List<float>();
        slider.ValueChanged += heard.Add;

        slider.Value = 1;
        slider.Maximum = 4;
        Assert.Equal(0.25f, bar.FillAmount);
        slider.Minimum = 2;
        _stage.Click(650, 525);
        Assert.Equal([1, 2, 3.5f], heard);
        Assert.Equal(0.75f, bar.FillAmount);
    }

    [Fact]
    public void A_list_that_fits_stays_at_the_top_whatever_is_asked_for()
    {
        var area = _stage.Put("area", 0, 500, 400, 200).Add<ScrollArea>(made => made.IsVertical = true);
        area.Content = area.Object.Put("content", Place.Upper(0, 400, 80)).Rectangle();
        area.VerticalPosition = 0;
        Assert.Equal(700, area.Content.CanvasArea.Max.Y);
    }

    [Fact]
    public void A_wheel_that_turns_towards_the_player_shows_what_lies_further_down()
    {
        var area = _stage.Put("area", 0, 500, 400, 200).Add<ScrollArea>(made => made.IsVertical = true);
        var content = area.Object.Put("content", Place.Upper(0, 400, 1000));
        content.Add<Image>();
        area.Content = content.Rectangle();
        area.VerticalPosition = 1;
        _stage.Test.Step();
        _stage.Input.Wheel = -1;
        _stage.MoveTo(200, 600);
        Assert.InRange(area.VerticalPosition, 0.1f, 0.99f);
    }

    [Fact]
    public void A_list_scrolls_under_a_button_that_is_dragged_and_then_clicks_nobody()
    {
        var area = _stage.Put("area", 0, 500, 400, 200).Add<ScrollArea>();
        var content = area.Object.Put("content", Place.Left(0, 1000, 200));
        area.Content = content.Rectangle();
        var clicks = 0;
        _stage.Put("button", 100, 0, 100, 100, content).Add<Button>().Clicked += () => clicks++;
        var heard = new List<float>();
        area.ValueChanged += position => heard.Add(position.X);
        _stage.Test.Step(2);
        heard.Clear();

        _stage.MoveTo(150, 550);
        _stage.Press();
        _stage.MoveTo(30, 550);
        _stage.LetGo();
        Assert.Equal(0, clicks);
        Assert.InRange(area.HorizontalPosition, 0.2f, 1);
        Assert.NotEmpty(heard);

        heard.Clear();
        area.HorizontalPosition = 0;
        Assert.Equal([0], heard);
        _stage.Test.Step();
        _stage.Click(150, 550);
        Assert.Equal(1, clicks);

        // The button has been scrolled out of the area; what is clipped can't be touched.
        area.HorizontalPosition = 1;
        _stage.Test.Step();
        _stage.Click(-450, 550);
        Assert.Equal(1, clicks);
    }
}
