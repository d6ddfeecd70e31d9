/*
 * Checks that a scroll list settles on the element nearest its centre and follows a dragged
 * pointer. The constructor sets up the controller on a 400 by 400 list and injects it; tests
 * choose the axis, fill the list through InitScrollContainer and step the world, which moves the
 * container. Element is a minimal list entry that remembers its name and selection.
 */
using Arena.Engine.Input;
using Arena.Engine.Interface;
using Arena.Game.UI.Scrolling;

namespace Arena.Game.Tests.UI;

public class ScrollTests
{
    private readonly World _world = new();
    private readonly TriggerScrollController _scroll;

    public ScrollTests()
    {
        var container = new Container();
        container.Instance(_world);
        var list = InterfaceCanvas.Create(_world).Object.Put("list", Place.Center(400, 400));
        _scroll = list.Add<TriggerScrollController>(scroll =>
        {
            scroll.Scroll = list.Rectangle();
            scroll.ScrollContainer = list.Put("container", Place.Center(10, 10)).Rectangle();
            scroll.ScrollElement = new("element", element => element.Put(Place.Center(50, 50)).Add<Element>());
            scroll.ElementDistance = 100;
            scroll.ScrollSpeed = 300;
            scroll.EnableCenterSelected = true;
        });
        container.Inject(_scroll);
    }

    [Theory]
    [InlineData(AligmentType.Horizontal)]
    [InlineData(AligmentType.Vertical)]
    public void A_list_comes_to_rest_at_the_nearest_element(AligmentType aligment)
    {
        _scroll.Aligment = aligment;
        _scroll.InitScrollContainer(["one", "two", "three"]);
        _scroll.SetIndexAndPosition(-1);
        _world.Loop.StepFrames(2);
        Assert.Equal("one", Selected());

        // Let go nearer to the second one.
        _scroll.ScrollContainer.AnchoredPosition *= 0.4f;
        // With 100 between elements and the second at rest at 0, the first rests 100 away. Scaling
        // by 0.4 leaves 40 to the second and 60 to the first, on either axis. At a speed of 300
        // the remaining way takes well under these 60 frames.
        _world.Loop.StepFrames(60);
        Assert.Equal("two", Selected());
        Assert.Equal(0, _scroll.ScrollContainer.AnchoredPosition.Length(), 0.01f);
        Assert.Equal([false, true, false], _scroll.Elements.Select(element => element.IsSelected));
    }

    private string Selected() => ((Element)_scroll.SelectedElement!).Name;

    [Fact]
    public void A_dragged_list_stays_under_the_pointer_in_a_small_window()
    {
        var mouse = new ScriptedInput();
        _world.Input.Device = mouse;
        _world.Drawing.PictureSize = new(960, 540);
        _scroll.Aligment = AligmentType.Horizontal;
        _scroll.InitScrollContainer(["one", "two", "three"]);
        _world.Loop.StepFrames(2);
        _scroll.TouchDown();

        mouse.PointerPosition += new Vector2(10, 0);
        _world.Loop.StepFrames(1);
        // The drag is reported by hand, after a frame in which the input could take in the new
        // pointer position.
        _scroll.OnDrag();

        // At this picture size a pixel is worth two canvas units, so 10 pixels of pointer way move
        // the list by 20.
        Assert.Equal(20, _scroll.ScrollContainer.AnchoredPosition.X, 0.01f);
    }

    private sealed class Element : IElement
    {
        public string Name { get; private set; } = "";

        /// <summary>
        /// Receives the strings given to InitScrollContainer; other data would fail at the cast.
        /// </summary>
        public override void Init(object data) => Name = (string)data;
        public override void Select() => IsSelected = true;
        public override void UnSelect() => IsSelected = false;

        public override void Click()
        {
        }

        public override void UpdateState()
        {
        }

        public override void UpdateDistanceToCenter(float distance)
        {
        }
    }
}
