using Arena.Game.Units.Webs;

namespace Arena.Content.Units;

/// <summary>The lines that heroes shoot, pull and swing on.</summary>
public static class WebTemplates
{
    private const float ConeHeight = 0.3f;

    public static MathWebSettings Create() => new()
    {
        AssetName = "web",
        WebTemplate = new("web", Build),
        SpawnData = new MathWebData
        {
            PointsDensity = 8,
            ConnectWebEffect = WebEffects.Catch.Name,

            // It leaves the hand straight and is taut when it arrives.
            SpawnFadeFactor = Curve.Linear((0, 1), (0.7f, 0.5f), (1, 0)),
            WaveVerticalAmplitudeFadeFactor = Curve.Smooth((0, 0), (0.6f, 1), (1, 0.3f)),
            WaveHorizontalAmplitudeFadeFactor = Curve.Smooth((0, 0), (0.6f, 0.7f), (1, 0.2f)),
        },
        DestroyData = new MathWebData
        {
            PointsDensity = 8,
            SpawnDuration = new(0.4f, 0.6f),
            SpawnFadeFactor = Curve.Linear((0, 0), (1, 1)),
            WaveVerticalAmplitudeFadeFactor = Curve.Smooth((0, 0.2f), (0.5f, 1), (1, 0.2f)),
            WaveHorizontalAmplitudeFadeFactor = Curve.Smooth((0, 0.2f), (0.5f, 1), (1, 0.2f)),
        },
    };

    private static void Build(SceneObject root)
    {
        var line = new LineDrawer();
        var fan = new WebFan { Length = ConeHeight };
        var cone = new WebConeEffect
        {
            Material = fan.Material,
            Height = ConeHeight,
            AnimationDuration = 0.06f,
            OnSpawn = new(new(new Vector3(0.2f), Color.White), new(Vector3.One, Color.White), Curve.Smooth((0, 0), (1, 1))),
            OnDestroy = new(new(Vector3.One, Color.White), new(new Vector3(0.7f), Color.Clear), Curve.Linear((0, 0), (1, 1))),
        };
        var end = new SceneObject(root, "cone");
        end.Add(fan);
        end.Add(cone);
        root.Add(line);
        root.Add(new HeroRope(root.Add(new MathWeb { Line = line, WebCone = cone }), fan));
    }
}
