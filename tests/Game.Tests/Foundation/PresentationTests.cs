/*
 * Covers three helpers of the interface: the projection of world points onto a canvas, the switch
 * of images and materials to grey and back, and an object that scales over time. The canvas is
 * shared by way of the constructor, while cameras and scaled objects are made where needed.
 * Scaling begins when its object is switched on and is measured in frames of 1/60 second.
 */
using Arena.Engine.Drawing;
using Arena.Engine.Interface;
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.Tests.Foundation;

public class PresentationTests
{
    private readonly World _world = new();
    private readonly InterfaceCanvas _canvas;

    public PresentationTests() => _canvas = InterfaceCanvas.Create(_world);

    [Fact]
    public void A_point_behind_the_camera_says_so()
    {
        var camera = new SceneObject(_world, "camera").Add<Camera>();
        camera.Object.SetActive(true);
        // Z carries the verdict and not a depth: 1 in front of the camera, -1 behind it and 0
        // without a camera. A point straight ahead lands on the canvas centre.
        Assert.Equal(new Vector3(960, 540, 1), UiUtility.WorldToUISpace(_canvas, new(0, 0, 5), camera));
        Assert.Equal(-1, UiUtility.WorldToUISpace(_canvas, new(0, 0, -5), camera).Z);
        Assert.Equal(new Vector3(1500, 2000, 0), UiUtility.WorldToUISpace(_canvas, new(0, 0, 5), null));
    }

    [Fact]
    public void Grey_things_get_their_colours_back()
    {
        var material = new GraphicMaterial((GraphicMaterial.Grayscale, 0));
        var image = new Image { Color = new(0.9f, 0.3f, 0) };
        // The second material lacks the grayscale property and has to be passed over without an
        // error.
        var gray = new GrayscaleController { GraphicElements = [image], Materials = [material, new()] };
        gray.EnableGrayscale();
        // A second call must not take the grey colour for the original one, or DisableGrayscale
        // would restore grey.
        gray.EnableGrayscale();
        Assert.Equal(new Color(0.76f, 0.76f, 0.76f),
            new(MathF.Round(image.Color.R, 2), MathF.Round(image.Color.G, 2), MathF.Round(image.Color.B, 2)));
        Assert.Equal(1, material.GetFloat(GraphicMaterial.Grayscale));
        gray.DisableGrayscale();
        Assert.Equal((new Color(0.9f, 0.3f, 0), 0), (image.Color, material.GetFloat(GraphicMaterial.Grayscale)));
    }

    [Fact]
    public void A_scaled_object_stops_one_frame_short_of_its_end_and_says_so_once()
    {
        var ended = 0;
        var scaled = new SceneObject(_world, "scaled").Add<UIScalableObject>(scaling =>
        {
            scaling.Loop = false;
            scaling.FinalScale = new(2);
            scaling.AnimationLength = 0.5f;
            scaling.FinishAction += () => ended++;
        });
        scaled.Object.SetActive(true);
        _world.Loop.StepFrames(15);
        // 15 of 30 frames are half of the way from 1 to 2.
        Assert.Equal(1.5f, scaled.Transform.LocalScale.X, 0.05f);
        _world.Loop.StepFrames(30);
        scaled.Object.SetActive(false);
        // The last value set belongs to frame 29 of 30: 1 + 29 / 30 is about 1.967, and the final
        // scale of 2 is not reached.
        Assert.InRange(scaled.Transform.LocalScale.X, 1.96f, 1.97f);
        // The object was switched off after its natural end, which must not report the end a
        // second time.
        Assert.Equal(1, ended);
    }

    [Fact]
    public void Who_stops_a_scaled_object_from_outside_ends_nothing_but_switching_it_off_does()
    {
        var (ended, stopped) = (0, 0);
        var scaled = new SceneObject(_world, "scaled").Add<UIScalableObject>(scaling =>
        {
            scaling.StopEvent = () => stopped++;
            scaling.FinishAction += () => ended++;
        });
        scaled.Object.SetActive(true);
        // A stop by call is silent: neither the stop event nor the finish action may run.
        scaled.StopScalingRoutine();
        Assert.Equal((0, 0), (ended, stopped));

        // Scaling must be running again for the switching off to have something to end; it then
        // raises both callbacks once.
        scaled.StartScaling();
        scaled.Object.SetActive(false);
        Assert.Equal((1, 1), (ended, stopped));
    }
}
